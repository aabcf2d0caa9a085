import type { Page } from '@playwright/test'
import type { FoundCourse } from '@/api/records'
import { expect, test } from './app'
import { control, signIn, text } from './steps'

const rows = (title: string, count: number): FoundCourse[] =>
  Array.from({ length: count }, (_, position) => ({
    is_adsertise: 0,
    course_id: String(position),
    course_title: `${title} ${position + 1}`,
    course_type_id: '1',
    image: [],
    district_name: 'Wan Chai',
    is_faviour: false,
    price: 100,
    price_per_lession: 100,
    vacancy: 5,
    number_student_registration: 1,
    status: '0',
    status_name: 'Open',
    num_of_lession: 1,
  }))

async function openSearch(app: Page) {
  await control(app, 'btSearchBar').click()
  await expect(control(app, 'keywordSearch')).toBeVisible()
}
async function search(app: Page, word: string) {
  await control(app, 'keywordSearch').fill(word)
  await control(app, 'keywordSearch').press('Enter')
}
async function scrollUntil(app: Page, reached: () => boolean | Promise<boolean>, list = 'lstCourse') {
  await control(app, list).hover()
  const scroll = async () => {
    await app.mouse.wheel(0, 3000)
    return reached()
  }
  await expect.poll(scroll, { intervals: [100] }).toBe(true)
}

test('each way from the home page searches exactly once', async ({ app, market }) => {
  const all = text(app, 'View All Classes')
  const ways = [
    { open: () => control(app, 'keywordHomeSearch').press('Enter'), sends: { type: 1, course_name: 'piano' } },
    { open: () => app.getByRole('button', { name: 'Music' }).click(), sends: { type: 2, category_id: '["3"]' } },
    { open: () => all.click(), sends: { type: 1 } },
  ]
  await scrollUntil(app, () => all.isVisible(), 'screen-HomeStudent')
  await control(app, 'keywordHomeSearch').fill('piano')
  for (const [position, { open, sends }] of ways.entries()) {
    await open()
    await expect(control(app, 'sortButton')).toBeVisible()
    expect(market.sent('studentSearch')).toHaveLength(position + 1)
    expect(market.sent('studentSearch')[position]).toMatchObject({ page: 1, teacher_review_max_to_min: 1, ...sends })
    await control(app, 'btnBack').click()
  }
})

test('popular and remembered words search, and a filter and an order add up', async ({ app, market }) => {
  await openSearch(app)
  await search(app, ' Piano ')
  await expect(text(app, 'Piano for beginners')).toBeVisible()
  await control(app, 'keywordSearch').press('Backspace')
  await expect(control(app, 'sortButton')).toBeHidden()
  await expect(control(app, 'historyKeywordSearch0')).toHaveText('Piano')
  await control(app, 'historyKeywordRemove0').click()
  await expect(control(app, 'historyKeywordSearch0')).toBeHidden()

  await control(app, 'keywordSearch').fill('chess')
  await control(app, 'districtSearch').click()
  await app.context().setGeolocation({ latitude: 22.28, longitude: 114.17 })
  await app.context().grantPermissions(['geolocation'])
  await control(app, 'popularDistrictSearch0').click()
  await expect(control(app, 'sortButton')).toBeVisible()
  await control(app, 'filterButton').click()
  await control(app, 'classType0').click()
  await control(app, 'filterDoneButton').click()
  const order = async () => {
    await control(app, 'sortButton').click()
    await control(app, 'sortType0').click()
    await control(app, 'sortDoneButton').click()
  }
  await order()
  await expect(control(app, 'keywordSearch')).toHaveValue('chess')
  await expect.poll(() => market.sent('studentSearch').length).toBe(4)
  const [, nearby, , sorted] = market.sent('studentSearch')
  expect(nearby).toMatchObject({ search_nearby: true, geo_lat: '22.28', street_name: '', course_name: '' })
  expect(sorted).toMatchObject({
    ...{ search_nearby: true, group_class: true, price_low_to_high: 1, teacher_review_max_to_min: '' },
  })

  await order() // takes it back
  await control(app, 'sortButton').click()
  await expect(control(app, 'sortType0')).not.toBeChecked()
  await expect(control(app, 'sortType2')).toBeChecked()
  await control(app, 'btnBack').click()
  await control(app, 'keywordSearch').press('Backspace')
  await control(app, 'districtSearch').click()
  await control(app, 'popularDistrictSearch1').click()
  await expect(control(app, 'districtSearch')).toHaveValue('Wan Chai')
})

test('pages follow one another, also after a failure, and never under a newer search', async ({ app, market }) => {
  const pages = () => market.sent('studentSearch').map(({ page }) => page)
  const serve = () =>
    market.replace('studentSearch', ({ course_name = '', page }) => rows(`${course_name} ${page}.`, page < 3 ? 20 : 0))
  serve()
  await openSearch(app)
  await search(app, 'chess')
  await expect(text(app, 'chess 1. 1')).toBeVisible()
  market.refuse('studentSearch', 'The search is being mended')
  await scrollUntil(app, () => text(app, 'The search is being mended').isVisible())
  expect(pages()).toEqual([1, 2])

  serve()
  await text(app, 'Ok').click()
  await app.mouse.wheel(0, -3000)
  await scrollUntil(app, () => pages().length === 4)
  expect(pages()).toEqual([1, 2, 2, 3])
  await expect(text(app, 'chess 2. 20')).toBeVisible()

  await search(app, 'go')
  await expect(text(app, 'go 1. 1')).toBeVisible()
  const release = market.hold('studentSearch')
  await scrollUntil(app, () => pages().length === 6)
  await search(app, 'mahjong')
  release()
  await expect(text(app, 'mahjong 1. 1')).toBeVisible()
  await expect(app.getByText('go 2.')).toHaveCount(0)
})

test('a heart asks a visitor to sign in and leads back to the results, shows at once and reaches the server', async ({
  app,
  market,
}) => {
  await openSearch(app)
  await search(app, 'piano')
  const heart = control(app, 'lstCourse').getByRole('checkbox')
  await heart.click()
  const again = market.next('studentSearch')
  await signIn(app, 'joyce@kelvora.example')
  expect(await again).toMatchObject({ course_name: 'piano', token: expect.stringMatching(/./) })
  await heart.click()
  await expect(heart).toBeChecked()
  await expect.poll(() => market.sent('setFavourCourse')).toMatchObject([{ course_id: '3' }])

  // Whoever has scrolled far stays there when a notification comes.
  const counted = market.next('getBadgeNumber')
  market.send('push', { phase: 'foreground', data: { is_type_notification: '1', type: '1', inbox_id: '1' } })
  await counted
  const searched = market.next('studentSearch')
  await search(app, 'chess')
  expect(await searched).toMatchObject({ course_name: 'chess' })
})
