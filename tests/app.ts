import { test as base, expect, type Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { dayThatLasts } from '@/dev/market/values'
import { createMarketServer } from '@/dev/server'

type Fixtures = {
  /**
   * The marketplace behind the app: hold back, refuse or replace its replies, read what was sent, push messages. `hold`,
   * `refuse` and `lose` come before the press that sends. `next` tells that a request has come in, not that it was answered.
   * What a press has `sent` is polled, unless the page shows the reply already.
   */
  market: Control
  /** The app as a phone shows it that has it from an earlier day: past the splash, with nobody signed in. */
  app: Page
  /** A second such phone on the same marketplace. */
  other: Page
}
type Server = { control: Control; address: string }

async function reachHome(page: Page) {
  await page.goto('/')
  await page.getByTestId('btnBack').click() // the home page greets strangers with the sign-in
  await expect(page.getByTestId('HomeStudent')).toBeVisible()
}

export const test = base.extend<Fixtures, { server: Server }>({
  server: [
    async ({}, use) => {
      const server = createMarketServer({ app: { folder: process.env.APP_FOLDER || 'dist/test' } })
      await use({ control: server.control, address: await server.listen() })
      await server.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server.address),
  market: [
    async ({ server }, use, { timeout }) => {
      await dayThatLasts(timeout)
      server.control.reset()
      await use(server.control)
    },
    { timeout: 120_000 }, // for the wait
  ],
  app: async ({ market, page }, use) => {
    // A fixture that isn't used isn't made, and the marketplace must begin anew first.
    expect(market.world).toBeDefined()
    await reachHome(page)
    await use(page)
  },
  other: async ({ app, browser, baseURL, contextOptions }, use) => {
    // The first phone comes first.
    expect(app).toBeDefined()
    const context = await browser.newContext({ ...contextOptions, baseURL })
    const page = await context.newPage()
    await reachHome(page)
    await use(page)
    await context.close()
  },
})
export { expect }
