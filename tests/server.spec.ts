import { expect, test } from '@playwright/test'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { PASSWORD } from '@/dev/market/members'
import { md5 } from '@/dev/market/values'
import { createMarketServer } from '@/dev/server'

const server = createMarketServer()
const { control } = server
let address: string
test.beforeAll(async () => {
  address = await server.listen()
})
test.beforeEach(() => control.reset())
test.afterAll(() => server.close())

const post = async (path: string, body: object) => {
  const form = body instanceof FormData
  const headers = form ? undefined : { 'Content-Type': 'application/json' }
  const reply = await fetch(`${address}/${path}`, { method: 'POST', headers, body: form ? body : JSON.stringify(body) })
  return { http: reply.status, ...(await reply.json()) }
}
const phone = { language: 'eng', device_token: 'phone' }
const signIn = (email: string, type: string) =>
  post('api/member/members/login.json', { ...phone, type, email, password: md5(PASSWORD) })
const profile = (token: string, type: string) => post('api/member/members/get_profile.json', { ...phone, token, type })

test('a form keeps its texts and pictures, and a picture comes back as it was sent', async () => {
  const { params: member } = await signIn('alex@kelvora.example', '1')
  const bytes = Buffer.from([0xff, 0xd8, 13, 10, 45, 45, 0, 0xff])
  const form = new FormData()
  form.append('picture0', new File([bytes], 'image.jpg', { type: 'image/jpeg' }))
  const fields = {
    ...phone,
    token: member.token,
    type: '1',
    first_name: '小明',
    last_name: 'Wong\r\n--',
    dob: '2008/05/14',
  }
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  await post('api/member/member_roles/update_profile.json', form)

  expect(control.sent('updateProfile')).toEqual([fields])
  const { params } = await profile(member.token, '1')
  expect(params.MemberRole[0]).toMatchObject({ first_name: '小明', dob: '2008-05-14', gender: '' })
  const picture = await fetch(`${address}/${params.MemberImage[0].path}`)
  expect(picture.headers.get('content-type')).toBe('image/jpeg')
  expect(Buffer.from(await picture.arrayBuffer())).toEqual(bytes)
})

test('one person signed in on both sides of a phone keeps each when the other signs out', async () => {
  const { params: student } = await signIn('joyce@kelvora.example', '1')
  const { params: teacher } = await signIn('joyce@kelvora.example', '2')
  expect(teacher.id).toBe(student.id)
  expect((await profile(teacher.token, '1')).status).toBe(200)
  await post('api/member/members/logout.json', { ...phone, token: teacher.token, type: '1' })
  expect((await profile(teacher.token, '1')).status).toBe(201)
  expect((await profile(teacher.token, '2')).status).toBe(200)
})

test('a test can hold a reply back, refuse an operation and give it back', async () => {
  const version = () => post('api/version/versions/get_version.json', { ...phone, type_id: '6' })
  const release = control.hold('getVersion')
  const asked = control.next('getVersion')
  let isAnswered = false
  const answer = version().finally(() => (isAnswered = true))
  expect(await asked).toMatchObject({ type_id: '6' })
  await new Promise(resolve => setTimeout(resolve, 30))
  expect(isAnswered).toBe(false)
  release()
  expect(await answer).toMatchObject({ http: 200, status: 200 })

  control.refuse('getVersion', 'Closed')
  expect(await version()).toMatchObject({ http: 500, code: 500, message: 'Closed' })
  control.restore('getVersion')
  expect(await version()).toMatchObject({ http: 200, status: 200 })
})

test('the development server hears its own page alone', async () => {
  const asked: (string | undefined)[] = []
  const development = createServer(({ headers }, response) => {
    asked.push(headers.origin)
    response.end('source')
  })
  await new Promise<void>(resolve => development.listen(0, 'localhost', resolve))
  const start = createMarketServer({ app: { port: (development.address() as AddressInfo).port } })
  const own = await start.listen()
  const read = async (Origin: string) => (await fetch(`${own}/index.bundle`, { headers: { Origin } })).status
  expect([await read(own), await read('http://elsewhere.example')]).toEqual([200, 403])
  expect(asked).toEqual([own])
  await start.close()
  development.close()
})
