import type { Browser, Page } from '@playwright/test'
import { createMarketServer } from '../server'

export type App = {
  folder: string
  /** The page stands when this control can be touched. */
  control: string
  /** What has happened on the phone before. */
  before?: (page: Page) => Promise<unknown>
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]

/** In the page: how long it took until a control can be touched. */
function lookFor(control: string) {
  const element = document.querySelector(`[data-testid="${control}"]`)
  const { x, y, width, height } = element?.getBoundingClientRect() ?? new DOMRect()
  return element?.contains(document.elementFromPoint(x + width / 2, y + height / 2)) && performance.now()
}

/** A phone that has the app from an earlier day. */
async function phoneWith(browser: Browser, { folder, control, before }: App, slowness: number) {
  const server = createMarketServer({ app: { folder } })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(await server.listen())
  await before?.(page)
  const tools = await page.context().newCDPSession(page)
  await tools.send('Emulation.setCPUThrottlingRate', { rate: slowness })
  // Counts what the processor does for the page, not the time that it spends on other programs.
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const workDone = async () => {
    const { metrics } = await tools.send('Performance.getMetrics')
    const of = (name: string) => metrics.find(metric => metric.name === name)?.value ?? 0
    return 1000 * (of('TaskDuration') - of('DevToolsCommandDuration'))
  }
  return {
    works: [] as number[],
    waits: [] as number[],
    async open() {
      await page.waitForTimeout(500)
      await page.reload({ waitUntil: 'commit' })
      const start = await workDone()
      // Asked seldom, since each question is work too.
      const stands = await page.waitForFunction(lookFor, control, { polling: 20 })
      await page.waitForTimeout(500) // its pictures come
      this.works.push((await workDone()) - start)
      this.waits.push(Number(await stands.jsonValue()))
    },
    async close() {
      await page.close()
      await server.close()
    },
  }
}

/**
 * Opens the apps in turns, so that a busy moment of the machine meets them alike. For each the milliseconds that the
 * main thread works until the first page stands with its pictures, and those that a user waits for it.
 */
export async function timeOpenings(browser: Browser, apps: App[], rounds: number, slowness = 1) {
  const phones = []
  for (const app of apps) phones.push(await phoneWith(browser, app, slowness))
  for (let round = 0; round < rounds; round++) for (const phone of phones) await phone.open()
  for (const phone of phones) await phone.close()
  return phones.map(({ works, waits }) => ({ work: median(works), wait: median(waits) }))
}
