import { slotFault } from './slot'

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 7, 1, 9, 5) }))
afterEach(() => jest.useRealTimers())

it.each([
  ['', '10:00', '11:00', 'please_choose_date'],
  ['2026-07-31', '10:00', '11:00', 'please_select_future_date'],
  ['2026-08-01', '', '11:00', 'please_choose_time_from'],
  ['2026-08-01', '10:00', '', 'please_choose_time_to'],
  ['2026-08-01', '11:00', '10:55', 'please_select_time_to_greater_than_from'],
  ['2026-08-01', '10:00', '10:00', undefined],
  ['2026-08-01', '08:00', '09:00', undefined],
])('judges %s from %s to %s', (day, from, to, fault) => {
  expect(slotFault({ day, from, to })).toBe(fault)
})

it.each([
  ['2026-08-01', '09:04', 'please_select_future_date'],
  ['2026-08-01', '', 'please_select_future_date'],
  ['2026-08-01', '09:05', undefined],
  ['2026-08-02', '08:00', undefined],
])('judges %s %s to the minute', (day, from, fault) => {
  expect(slotFault({ day, from, to: '23:00' }, { toTheMinute: true })).toBe(fault)
})
