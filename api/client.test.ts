import { configure } from '@/app/constants/config'
import { apiClient } from './client'

const request = { language: 'zho', device_token: 'phone', token: '' } as const
const answer = (status: number, body: string) => {
  global.fetch = jest.fn().mockImplementation(async () => new Response(body, { status }))
}
const sent = (): [string, RequestInit] => jest.mocked(global.fetch).mock.calls[0] as [string, RequestInit]

beforeEach(() => {
  configure(undefined)
  answer(200, '{"status":200}')
})

test('an operation posts its request as it stands; a slash at the start of a path stays', async () => {
  await expect(apiClient.getResumeForShare({ ...request, resume_id: '7', token: undefined })).resolves.toEqual({
    status: 200,
  })
  const [address, { method, body }] = sent()
  expect(address).toBe('https://api.kelvora.example//api/member/member_resume_details/get_resume_for_share.json')
  expect([method, body]).toEqual(['POST', '{"language":"zho","device_token":"phone","resume_id":"7"}'])
})

test('an error reply fails with its body, an error page with its text, no reply with the reason', async () => {
  answer(500, '{"code":500,"message":"Down"}')
  await expect(apiClient.getWallet(request)).rejects.toEqual({ code: 500, message: 'Down' })
  answer(502, '<html>')
  await expect(apiClient.getWallet(request)).rejects.toBe('<html>')
  jest.mocked(global.fetch).mockRejectedValue(new Error('offline'))
  await expect(apiClient.getWallet(request)).rejects.toMatch('offline')
})

test.each([
  ['{"status":200}', []],
  ['{"status":200,"params":"none"}', []],
  ['{"status":200,"params":[null,{"id":"1"},7]}', [{ id: '1' }]],
  ['{"status":200,"params":[{"name":null,"image":[null,{"path":"a"}]}]}', [{ image: [{ path: 'a' }] }]],
  ['{"status":200,"params":[{"name":"","award":""}]}', [{ name: '', award: [] }]],
])('a list has records only: %s', async (body, params) => {
  answer(200, body)
  await expect(apiClient.getListBank(request)).resolves.toEqual({ status: 200, params })
})

test.each([
  ['', 'create_course_fail', 'payme_create_course_fail.json'],
  ['?id=7&ok=1', 'register_class_success', 'payme_wallet_register_class_success.json?id=7&ok=1'],
  ['/../../member/members/logout.json', 'register_class_success', null],
] as const)('a payment return can only add a query: %s', async (params, marker, path) => {
  const report = apiClient.updatePaymentStatus({ params }, marker)
  if (!path) {
    await expect(report).rejects.toThrow('fields required')
    expect(global.fetch).not.toHaveBeenCalled()
  } else {
    await report
    expect(sent()[0]).toBe(`https://api.kelvora.example/api/payment/payments/${path}`)
  }
})
