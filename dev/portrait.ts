import { chromium, type Page } from '@playwright/test'
import { control, openPushedChat, signInKaren, text } from '@/tests/steps'
import { installChromium } from './install.mjs'
import { createMarketServer } from './server'

const { control: market, listen, close } = createMarketServer({ app: { folder: 'dist/test' } })

const pages: ((phone: Page) => Promise<unknown>)[] = [
  phone => control(phone, 'btnTitle0').waitFor(),
  async phone => {
    market.send('link', { url: 'kelvoraapp://share?q=detail&id=4' })
    await control(phone, 'btnSignup').waitFor()
  },
  async phone => {
    await signInKaren(phone)
    await openPushedChat(phone, market)
  },
  async phone => {
    await signInKaren(phone)
    await control(phone, 'HomeTeacher').click()
    await control(phone, 'HomeTeacher').click()
    await text(phone, 'Class Roll Calling').click()
    await text(phone, 'DSE Maths: exam sprint').click()
  },
]

const frame = `<style>
  body { margin: 0; padding: 20px; display: flex; justify-content: space-between; background: #f3f1ec }
  img { height: 580px; border-radius: 20px; box-shadow: 0 4px 16px #0003 }
</style>`

/** Takes the README's picture, from the build that `npm test` has made. */
async function portray() {
  const browser = await chromium.launch({ executablePath: installChromium() })
  const address = await listen()
  let wall = frame
  for (const open of pages) {
    const phone = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 1.5 })
    await phone.goto(address)
    await control(phone, 'btnBack').click()
    await open(phone)
    await phone.waitForTimeout(3000) // until its pictures have come
    wall += `<img src="data:image/png;base64,${(await phone.screenshot()).toString('base64')}">`
    await phone.close()
  }
  const page = await browser.newPage({ viewport: { width: 1180, height: 620 }, deviceScaleFactor: 1.5 })
  await page.setContent(wall)
  await page.screenshot({ path: 'dev/portrait.jpg', quality: 80 })
  await browser.close()
  await close()
}
void portray()
