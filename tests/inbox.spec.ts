import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { proposal } from '@/app/constants/chat'
import { expect, test } from './app'
import { control, screen, signIn, signInKaren, text } from './steps'

const room = (phone: Page) => control(phone, 'room').filter({ hasText: 'DSE Maths' }).first()
const unreadChats = (phone: Page, side: string) => phone.getByTestId(`badge-unread_chat_${side}`)
async function write(phone: Page, words: string) {
  await control(phone, 'txtMessage').fill(words)
  await control(phone, 'btnSend').click()
}

test('a stranger signs in once on the way to the inbox; rows and tab bars of both phones follow what is written and read', async ({
  app: alex,
  other: karen,
  market,
}) => {
  await alex.getByTestId('InboxStudent').click()
  await signIn(alex, 'alex@kelvora.example')
  await expect(room(alex)).toContainText(/^DSE Maths: exam sprint1今日/)
  await expect(unreadChats(alex, 'student')).toHaveText('1')

  await signInKaren(karen)
  await control(karen, 'InboxTeacher').click()
  await expect(unreadChats(karen, 'teacher')).toHaveText('1')
  await room(karen).click()
  await write(karen, 'Bring a ruler')
  await expect(room(alex)).toHaveText('DSE Maths: exam sprint2Bring a ruler')
  await expect(unreadChats(alex, 'student')).toHaveText('2')

  // Nothing that is slow keeps a message unread that has been seen.
  await room(alex).click()
  await expect(text(alex, 'Bring a ruler')).toBeVisible()
  const listed = market.hold('getListChat')
  const counted = market.hold('getBadgeNumber')
  await write(karen, 'And a pen')
  await expect(text(alex, 'And a pen')).toBeVisible()
  const sent = market.hold('sendChat')
  await write(alex, 'Yes')
  await control(alex, 'btnBack').click()
  await expect(room(alex)).toHaveText('DSE Maths: exam sprint0And a pen')
  await expect(unreadChats(alex, 'student')).toBeHidden()
  listed()
  counted()
  sent()
  await expect(room(alex)).toHaveText('DSE Maths: exam sprint0Yes')

  await alex.getByTestId('CourseStudent').click()
  await write(karen, 'Good')
  await expect(unreadChats(alex, 'student')).toHaveText('1')
  await alex.getByTestId('InboxStudent').click()
  await expect(room(alex)).toHaveText('DSE Maths: exam sprint1Good')
})

test("an inbox that can't be had says why, and a chat whose last offer is withdrawn says what was written before", async ({
  app,
  market,
}) => {
  market.refuse('getListChat', 'Chats rest')
  await app.getByTestId('InboxStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await text(app, 'Ok').click()
  await expect(control(app, 'listRooms')).toHaveText('Chats rest')
  market.restore('getListChat')
  await app.getByTestId('CourseStudent').click()
  await app.getByTestId('InboxStudent').click()
  await expect(control(app, 'room').filter({ hasText: /^DSE English writing, one to one0$/ })).toHaveCount(1)
  const offer = market.world.rooms.find(({ id }) => id === '6')?.messages.at(-1)
  if (offer) offer.sent.content = proposal.withdrawn
  const room = { is_type_notification: '2', type: '2', room_id: '6', student_id: '202', unread_chat: '0' }
  market.send('push', { phase: 'foreground', data: { ...room, is_json: '1', content: proposal.withdrawn } })
  await expect(control(app, 'room').filter({ hasText: 'Could you look at my essay' })).toHaveCount(1)

  // The old chats can still be read, but the press is answered.
  market.refuse('getListChat', 'Chats rest')
  await app.getByTestId('CourseStudent').click()
  await app.getByTestId('InboxStudent').click()
  await text(app, 'Chats rest').waitFor()
  await text(app, 'Ok').click()
  await expect(control(app, 'room')).not.toHaveCount(0)
})

test('a session that ends in the inbox leads back there, to the chats of whoever signs in', async ({ app, market }) => {
  await app.getByTestId('InboxStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'room')).toHaveCount(3)
  await app.getByTestId('CourseStudent').click()
  market.refuse('getListChat', '', API_LOST_SESSION)
  await app.getByTestId('InboxStudent').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  market.restore('getListChat')
  await signIn(app, 'joyce@kelvora.example')
  await expect(screen(app, 'InboxStudent')).toBeVisible()
  await expect(control(app, 'room')).toHaveCount(2)
})
