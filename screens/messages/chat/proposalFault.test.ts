import { proposalFault } from './proposalFault'

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-05T09:30') }))
afterAll(() => jest.useRealTimers())

const booked = ['11:00-12:00', '14:00-15:00'].map(times => {
  const [start_time, end_time] = times.split('-').map(time => `2027-03-05 ${time}:00`)
  return { start_time, end_time }
})
const taken = 'this_time_is_register_by_student'

test.each([
  ['09:30', '09:30', undefined],
  ['12:00', '13:00', undefined],
  ['10:00', '11:00', taken],
  ['11:00', '11:30', taken],
  ['11:30', '12:00', taken],
  ['11:15', '11:45', taken],
  ['13:00', '16:00', taken],
  ['09:25', '11:30', 'please_select_future_date'],
  ['11:30', '', 'please_choose_time_to'],
])('a private lesson from %s to %s: %s', (from, to, fault) => {
  expect(proposalFault({ day: '2027-03-05', from, to }, booked)).toBe(fault)
})
