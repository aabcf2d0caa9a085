import type { Browser } from '@playwright/test'
import { createMarketServer } from '../server'

const KEYS = 100
/** A phone's processor against the one that measures. */
const SLOWER = 4

/** Painting apart, which any text box costs. */
const WORK = ['ScriptDuration', 'RecalcStyleDuration', 'LayoutDuration']

/** Milliseconds that a phone's browser works for one letter typed into a form. */
export async function timePerKey(browser: Browser, app: string) {
  const server = createMarketServer({ app: { folder: app } })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(await server.listen())
  await page.getByRole('button', { name: 'Send' }).click()
  await page.getByRole('textbox').first().click()

  const client = await page.context().newCDPSession(page)
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
  await client.send('Performance.enable', { timeDomain: 'threadTicks' })
  const worked = async () => {
    const { metrics } = await client.send('Performance.getMetrics')
    return metrics.reduce((sum, { name, value }) => (WORK.includes(name) ? sum + value * 1000 : sum), 0)
  }
  await page.keyboard.type('x'.repeat(KEYS), { delay: 20 })
  const before = await worked()
  await page.keyboard.type('x'.repeat(KEYS), { delay: 20 })
  const time = (await worked()) - before
  await page.close()
  await server.close()
  return time / KEYS
}
