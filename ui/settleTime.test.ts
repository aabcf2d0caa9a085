import { settleTime } from './settleTime'

it.each([
  ['9', '7', '9', '05'],
  ['09', '58', '09', '55'],
  ['10', '3', '10', '05'],
  ['10', '2', '10', '00'],
  ['10', '75', '10', '00'],
  ['24', '30', '00', '30'],
  ['', '30', '00', '30'],
  ['23', '', '23', '00'],
])('settles %s:%s as %s:%s', (hour, minute, ...settled) => {
  expect(settleTime(hour, minute)).toEqual(settled)
})

it('leaves a time alone that nobody typed', () => {
  expect(settleTime('', '')).toBeNull()
})
