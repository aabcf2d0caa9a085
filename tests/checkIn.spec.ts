import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

const lesson = JSON.stringify({ course_class_id: '1001', class_lession_id: '100104', lession_swap_id: '' })

async function openScanner(student: Page) {
  await control(student, 'HomeStudent').click()
  await control(student, 'btScan').click()
  await expect(screen(student, 'CheckInStudent')).toBeVisible()
}

test('only an own check-in counts as one: a foreign code, a refusal and a lost session are told apart', async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  await openScanner(app)
  market.send('scan', { text: 'https://kelvora.example' })
  await expect(text(app, 'Check In Fail')).toBeVisible()
  await control(app, 'btnBack').click()

  market.refuse('checkInStatus', 'Not today')
  await openScanner(app)
  market.send('scan', { text: lesson })
  await expect(text(app, 'Check In Fail')).toBeVisible()
  await control(app, 'btnBack').click()
  market.restore('checkInStatus')

  const answer = market.hold('checkInStatus')
  await openScanner(app)
  market.send('scan', { text: lesson })
  market.send('scan', { text: lesson })
  answer()
  await expect(text(app, 'Check In Success')).toBeVisible()
  await expect(text(app, 'DSE Maths: exam sprint')).toBeVisible()
  await control(app, 'btnBack').click()
  expect(market.sent('checkInStatus')).toHaveLength(2)

  market.refuse('checkInStatus', '', 201)
  await openScanner(app)
  market.send('scan', { text: lesson })
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  await expect(screen(app, 'CheckInSuccess')).toHaveCount(0)
})
