import type { Locator, Page } from '@playwright/test'
import { expect, test } from './app'
import { text } from './steps'

async function drag(page: Page, row: Locator, distance: number) {
  await row.hover()
  const { x = 0, y = 0, width = 0 } = (await row.boundingBox()) ?? {}
  const from = [x + width / 2, y + 20] as const
  await page.mouse.move(...from)
  await page.mouse.down()
  await page.mouse.move(from[0] + distance, from[1], { steps: 8 })
  await page.mouse.up()
}

test('pages under tabs are built when they are first shown, and keep their place', async ({ page }) => {
  await page.goto('/?kit')
  await text(page, 'Tabs').click()
  const screen = page.getByRole('dialog').last()
  const chosen = screen.getByRole('tab', { selected: true })
  const hearts = screen.getByRole('checkbox').filter({ visible: true })
  await expect(chosen).toHaveText('未確認')
  await expect(hearts).toHaveCount(3)

  await drag(page, hearts.first(), -250)
  await expect(chosen).toHaveText('已取消')
  await page.mouse.wheel(0, 1000)
  await expect(hearts.first()).not.toBeInViewport()

  await screen.getByRole('tab', { name: '全部' }).click()
  await expect(hearts.first()).toBeInViewport()
  await screen.getByRole('tab', { name: '已取消' }).click()
  await expect(hearts.nth(3)).toBeInViewport()
  await expect(hearts.first()).not.toBeInViewport()
})

test('one row at most is swiped open, and the Tab key reaches what a row offers', async ({ page }) => {
  await page.goto('/?kit')
  const rows = page.getByTestId('Rows that swipe open')
  const lessons = rows.getByRole('checkbox')
  const swaps = rows.getByRole('button', { name: '調堂', exact: true })
  await drag(page, lessons.nth(0), -80)
  await expect(swaps.nth(0)).toBeInViewport({ ratio: 1 })
  await drag(page, lessons.nth(1), -80)
  await expect(swaps.nth(1)).toBeInViewport({ ratio: 1 })
  await expect(swaps.nth(0)).not.toBeInViewport()

  await lessons.nth(0).focus()
  await page.keyboard.press('Tab')
  await expect(swaps.nth(0)).toBeInViewport({ ratio: 1 })
  await page.keyboard.press('Enter')
  await expect(rows.getByText('調堂').last()).toBeVisible()
  await expect(swaps.nth(0)).not.toBeInViewport()
})
