import { expect, test } from './app'
import { control, text } from './steps'

test('a sheet comes back from a short pull, goes with a long one and tells when it is gone', async ({ page }) => {
  const pull = async (distance: number) => {
    await page.mouse.move(200, 30)
    await page.mouse.down()
    await page.mouse.move(200, 30 + distance, { steps: 8 })
    await page.mouse.up()
  }
  await page.goto('/?kit')
  await text(page, 'Whole').tap()
  await page.touchscreen.tap(200, 100) // beside the sheet that is still coming
  const isUp = () => expect.poll(async () => (await control(page, 'title').last().boundingBox())?.y).toBeLessThan(20)
  await isUp()
  await control(page, 'title').last().click({ trial: true }) // it can be touched by now
  await pull(120)
  await isUp()
  await expect(text(page, '0 gone')).toBeAttached()
  await pull(300)
  await expect(text(page, '1 gone')).toBeVisible()
})

test('a reason is asked for until there is one', async ({ page }) => {
  await page.goto('/?kit')
  await text(page, 'Reason').click()
  const dialog = page.getByRole('dialog').last()
  await dialog.getByRole('textbox').fill('  ')
  await text(page, '確定').click()
  await expect(text(page, '請輸入備註')).toBeVisible()
  await dialog.getByRole('textbox').fill('No hall')
  await text(page, '確定').click()
  await expect(dialog).toBeHidden()
  await expect(text(page, 'No hall')).toBeVisible()
})
