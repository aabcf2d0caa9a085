import { expect, test } from './app'
import { control, text } from './steps'

test('a scanner tells once what the code on another phone says, and again when it is turned on anew', async ({
  page,
  playwright,
  launchOptions,
  baseURL,
}, info) => {
  await page.goto('/?kit')
  await text(page, 'QR codes').click()
  const film = info.outputPath('film.mjpeg')
  await control(page, 'code').screenshot({ type: 'jpeg', path: film })

  const seeing = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]
  const browser = await playwright.chromium.launch({ ...launchOptions, args: seeing })
  const scanner = await browser.newPage({ baseURL, permissions: ['camera'] })
  await scanner.goto('/?kit')
  await text(scanner, 'QR codes').click()
  await expect(control(scanner, 'codes')).toHaveText(/^{"course_class_id":[^}]*}$/)
  await text(scanner, 'Camera off').click()
  await text(scanner, 'Camera on').click()
  await expect(control(scanner, 'codes')).toHaveText(/^({[^}]*})\1$/)
  await browser.close()
})

test("a server's text stands between others at its full height, runs no script and opens its links outside", async ({
  page,
}) => {
  await page.goto('/?kit')
  await text(page, 'Rich text').click()
  const words = page.frameLocator('iframe')
  const last = await words.getByText('The last line.').boundingBox()
  await expect.poll(async () => (await text(page, 'Below').boundingBox())?.y).toBeGreaterThan(last?.y ?? Infinity)
  const outside = page.waitForEvent('popup')
  await words.getByText('Read more').click()
  await outside
})

test('a press on a map opens the way to the place, by its address where no point is known', async ({ page }) => {
  await page.goto('/?kit')
  await text(page, 'Maps').click()
  const goals = new Set<string | null>() // a browser may ask again for a map that was cut off
  await page.context().route(/^https:\/\/maps\./, route => {
    goals.add(new URL(route.request().url()).searchParams.get('daddr'))
    return route.abort()
  })
  const maps = page.getByRole('link', { name: '彌敦道' })
  await maps.first().click()
  await maps.last().click()
  await expect.poll(() => [...goals]).toEqual(['22.3154,114.1698', '彌敦道580號彌敦中心1203室'])
})
