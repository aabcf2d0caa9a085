import { configure } from '@/app/constants/config'
import { isOwnPage } from './isOwnPage'

test.each([
  ['https://api.kelvora.example', true],
  ['https://api.kelvora.example/payments/result?id=3', true],
  ['https://www.kelvora.example/payments/result', true],
  ['http://api.kelvora.example/payments/result', false],
  ['https://api.kelvora.example.attacker.example/', false],
  ['https://api.kelvora.example@attacker.example/', false],
  ['https://attacker.example/?https://api.kelvora.example/', false],
  ['about:blank', false],
])('a result on %s is believed: %s', (address, isBelieved) => {
  configure('false')
  expect(isOwnPage(address)).toBe(isBelieved)
})
