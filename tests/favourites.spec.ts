import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { control, signIn, text } from './steps'

const openFavourites = async (app: Page) => {
  await control(app, 'CourseFavoriteStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(text(app, 'Favourite Class(3)')).toBeVisible()
}
const firstTitle = (app: Page) => control(app, 'lstCourse').getByTestId('btnTitle0')

test('a visitor signs in to the favourites, then sorts and filters the loaded list', async ({ app }) => {
  await openFavourites(app)
  await expect(firstTitle(app)).toHaveText('Piano for beginners')
  await control(app, 'lstCourse').hover()
  await app.mouse.wheel(0, 2000)
  await expect(firstTitle(app)).not.toBeInViewport()
  await control(app, 'btnSort').click()
  await control(app, 'sortType0').click()
  await control(app, 'sortDoneButton').click()
  await expect(firstTitle(app)).toHaveText('Chinese calligraphy')
  await expect(firstTitle(app)).toBeInViewport()

  await control(app, 'btnFilter').click()
  await control(app, 'classType0').click()
  await control(app, 'filterDoneButton').click()
  await expect(text(app, 'Favourite Class(0)')).toBeVisible()
  await expect(control(app, 'btnSort')).toBeVisible()

  await control(app, 'CourseFavoriteStudent').click()
  await expect(text(app, 'Favourite Class(0)')).toBeVisible()
  await control(app, 'HomeStudent').click()
  await control(app, 'CourseFavoriteStudent').click()
  await expect(text(app, 'Favourite Class(3)')).toBeVisible()
  await expect(firstTitle(app)).toHaveText('Piano for beginners')
})

test('a heart empties at once; its course goes when the server agrees, and the heart comes back when it refuses, not when only its answer is lost', async ({
  app,
  market,
}) => {
  await openFavourites(app)
  await control(app, 'btnSort').click()
  await control(app, 'sortType0').click()
  await control(app, 'sortDoneButton').click()
  await expect(firstTitle(app)).toHaveText('Chinese calligraphy')
  const hearts = control(app, 'lstCourse').getByRole('checkbox')
  const release = market.hold('setFavourCourse')
  await hearts.first().click()
  await expect(hearts.first()).not.toBeChecked()
  await expect(app.getByText('Favourite Class(3)')).toHaveCount(1)
  release()
  await expect(text(app, 'Favourite Class(2)')).toBeVisible()
  await expect(firstTitle(app)).toHaveText('Piano for beginners')

  market.refuse('setFavourCourse', 'Hearts are being mended')
  await hearts.first().click()
  await expect(text(app, 'Hearts are being mended')).toBeVisible()
  await text(app, 'Ok').click()
  await expect(hearts.first()).toBeChecked()
  await expect(text(app, 'Favourite Class(2)')).toBeVisible()

  market.restore('setFavourCourse')
  market.lose('setFavourCourse')
  await hearts.first().click()
  await expect(text(app, /This may have been done/)).toBeVisible()
  await text(app, 'Ok').click()
  await expect(text(app, 'Favourite Class(1)')).toBeVisible()
})
