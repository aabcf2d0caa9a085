import { act, create, type ReactTestRenderer } from 'react-test-renderer'
import { device } from '@/app/platform/device'
import { Outdated, Touchable } from '@/app/platform/Touchable'
import { phone } from './phone'
import { startApp, type StartedApp } from './startApp'
import { isDrawn, touch } from './touch'

let app: StartedApp
beforeAll(async () => {
  app = await startApp()
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.student, 'The student')
})
const top = () => app.pages().at(-1)

async function payClinicBy(method: string) {
  await app.open('CourseDetailStudent', { params: '6' })
  await app.press('btnSignup')
  await app.press('radDoNotRedeem')
  await app.press(method)
  await app.press('btnSignUpNow')
}

test('a payment page hands other apps their links, and listens to the marketplace alone', async () => {
  await payClinicBy('btnPayment1')
  for (const url of ['bank://confirm', 'intent://confirm#Intent;package=bank.app;scheme=bank;end'])
    await app.report('onShouldStartLoadWithRequest', { url, lockIdentifier: 1, isTopFrame: true })
  expect(phone.opened).toEqual(['bank://confirm', 'bank://confirm'])
  const paid = { data: '{"status":200,"params":{}}' }
  await app.report('onMessage', { ...paid, url: 'https://elsewhere.example/checkout' })
  expect(top()).toBe('PaymentPaypalStudent')
  await app.report('onMessage', { ...paid, url: 'https://api.kelvora.example/checkout' })
  expect(top()).toBe('PaymentStudentSuccess')
})

test('a closed card form pays nothing, a typed card pays', async () => {
  await payClinicBy('btnPayment2')
  expect(top()).toBe('CardFormScreen')
  phone.card = 'entered'
  await app.press('btnCard')
  expect(top()).toBe('PaymentStudentSuccess')
})

test('a scanned code is sent, and a refused camera is told', async () => {
  await app.open('CheckInStudent')
  await app.report('onBarcodeScanned', { data: 'not a class' })
  expect(app.words()).toContain('Check In Fail')
  phone.camera = false
  await app.open('CheckInStudent')
  expect(app.words()).toContain('Allow Kelvora to use the camera')
  phone.camera = true
})

test('a map covers the address once it is there', async () => {
  await app.open('CourseDetailStudent', { params: '6' })
  const isSeen = () => {
    const map = app.drawn().find(({ props }) => props.onMapReady)
    return !JSON.stringify(map?.props.style).includes('"opacity":0')
  }
  expect(isSeen()).toBe(false)
  await app.report(device.isIos ? 'onMapReady' : 'onMapLoaded', {})
  expect(isSeen()).toBe(true)
})

test('a button that waits for news does nothing, and keeps the touch from its card; then it acts again', async () => {
  const presses: string[] = []
  const card = (waits: boolean) => (
    <Touchable onPress={() => presses.push('card')}>
      <Outdated value={waits && 'briefly'}>
        <Touchable testID="button" onPress={() => presses.push('button')} />
      </Outdated>
    </Touchable>
  )
  let drawn!: ReactTestRenderer
  await act(async () => void (drawn = create(card(true))))
  const press = () => touch(drawn.root.find(part => isDrawn(part) && part.props.testID === 'button'))
  await press()
  expect(presses).toEqual([])
  await act(async () => drawn.update(card(false)))
  await press()
  expect(presses).toEqual(['button'])
})

test("a screen reader does by a card's actions what its buttons do", async () => {
  const place = app.market.world.enrolments.find(({ studentId, classId }) => studentId === '202' && classId === '1005')!
  place.lessonIds = place.lessonIds.slice(-1) // the first is today's, and has begun by the evening
  await app.open('CourseStudent')
  const card = app.drawn().find(({ props }) => props.accessibilityActions?.length)
  card?.props.onAccessibilityAction({ nativeEvent: { actionName: 'Cancel class' } })
  await app.agree('cancel')
  await app.agree('refund')
  expect(app.market.sent('studentCancelClass')).toHaveLength(1)
})

test("Android's pickers fill in a form, and its back button closes a sheet before the page", async () => {
  if (device.isIos) return
  await app.open('EditProfile', { params: { type: '1' } })
  await app.press('Birthday: 1996/11/02')
  await app.report('onSelect', { position: 1 })
  expect(app.words()).toMatch(/Gender Male Birthday 2001\/02\/05/)

  await app.open('SettingStudent', { params: {} })
  await app.press('btnTermCondition')
  await app.back()
  await app.until(() => !app.find('btnCloseTerms'), 'The end of the terms')
  expect(top()).toBe('SettingStudent')
})

test("photos of a course stay in the phone's album, those of identity papers don't", async () => {
  const takePhoto = async () => {
    await app.press('btnAddImage')
    await app.press('btn_take_photo')
  }
  const person = { first_name: '', last_name: 'Ida Fong', email: 'ida@kelvora.example', phone: '92024203' }
  await app.open('RegisterTeacherStepThree', { params: person })
  await takePhoto()
  expect(phone.album).toEqual([])
  await app.open('SubmitForm')
  await takePhoto()
  expect(phone.album).toHaveLength(1)
})

test('whoever pays where somebody else has paid before finds no session of theirs at the checkout', async () => {
  const beginsAnew = () => app.drawn().find(({ props }) => 'incognito' in props)?.props.incognito
  await payClinicBy('btnPayment1')
  expect(beginsAnew()).toBe(false)
  await app.open('LoginStudent')
  await app.signIn('alex@kelvora.example')
  await app.until(() => app.store.getState().auth.idStudent === '201', 'The other student')
  await payClinicBy('btnPayment1')
  expect(beginsAnew()).toBe(true)
})
