import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { control, signIn, text } from './steps'

const chip = (app: Page, name: string) => app.getByRole('checkbox', { name, exact: true }).filter({ visible: true })
async function expectPrices(app: Page, from: string, to: string) {
  await expect(control(app, 'priceFrom')).toHaveValue(from)
  await expect(control(app, 'priceTo')).toHaveValue(to)
}
async function drag(app: Page, thumb: string, distance: number) {
  const box = await control(app, thumb).boundingBox()
  if (!box) throw new Error(`${thumb} can't be seen`)
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  await app.mouse.move(x, y)
  await app.mouse.down()
  await app.mouse.move(x + distance, y, { steps: 4 })
  await app.mouse.up()
}

test('an advanced search asks for all that was chosen, and most of it comes back', async ({ app, market }) => {
  await control(app, 'btSearchBar').click()
  await control(app, 'advanceSearchButton').click()
  await chip(app, 'Music').click()
  await control(app, 'lstRegion_Kowloon').click()
  await control(app, 'lstDistrict_Sham_Shui_Po').click()
  await control(app, 'lstDistrict_All_Kowloon').click()
  await chip(app, 'Sunday').click()
  await control(app, 'advanceClassTime1').click()
  await text(app, '20年或以上').click()
  await text(app, 'Female').click()
  await control(app, 'priceTo').fill('300')
  await control(app, 'btnQueryAdvanceSearch').click()
  await expect(control(app, 'sortButton')).toBeVisible()
  expect(market.sent('studentSearch')).toMatchObject([
    {
      type: 2,
      category_id: '["3"]',
      district_id: '["150"]',
      lesson_day: '["0"]',
      age_group_id: '',
      timer: '[{"start_time":"13:00","end_time":"19:00"}]',
      teacher_experience: '[{"start":"20","end":"0"}]',
      teacher_gender: '2',
      teacher_certification: '',
      price_from: 0,
      price_to: 300,
    },
  ])

  await control(app, 'advanceSearchButton').click()
  await control(app, 'lstRegion_Kowloon').click()
  for (const name of ['Music', 'All Kowloon']) await expect(chip(app, name)).toBeChecked()
  await expect(control(app, 'lstDistrict_Sham_Shui_Po')).toBeDisabled()
  await expect(control(app, 'advanceClassTime1')).toBeChecked()
  await expect(chip(app, 'Sunday')).not.toBeChecked()
  await expectPrices(app, '0', '300')
})

test('a search filter comes back with its times and prices, a filter of favourites without', async ({
  app,
  market,
}) => {
  market.reply('getCourseMaxPrice', 80)
  const choose = async () => {
    await control(app, 'advanceClassTime0').click()
    await control(app, 'filterLanguage_English').click()
    await drag(app, 'price_from', 100)
    await drag(app, 'price_to', -100)
    await control(app, 'filterDoneButton').click()
  }
  await control(app, 'btSearchBar').click()
  await control(app, 'keywordSearch').press('Enter')
  await control(app, 'filterButton').click()
  await control(app, 'classType0').click()
  await control(app, 'numberOfStudent').fill('6')
  await control(app, 'classType0').click()
  await choose()
  await expect.poll(() => market.sent('studentSearch').at(-1)).toMatchObject({ number_of_vacancy: '' })
  await control(app, 'filterButton').click()
  await expect(control(app, 'advanceClassTime0')).toBeChecked()
  await expect(control(app, 'filterLanguage_English')).toBeChecked()
  await expectPrices(app, '24', '56')

  await control(app, 'btnBack').click()
  await control(app, 'btnBack').click()
  await control(app, 'CourseFavoriteStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnFilter').click()
  await control(app, 'classType0').click()
  await control(app, 'classType1').click()
  await expect(control(app, 'classType0')).not.toBeChecked()
  await choose()
  await control(app, 'btnFilter').click()
  await expect(control(app, 'classType1')).toBeChecked()
  await expect(control(app, 'filterLanguage_English')).toBeChecked()
  await expect(control(app, 'advanceClassTime0')).not.toBeChecked()
  await expectPrices(app, '24', '80')
})
