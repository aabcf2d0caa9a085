import { canMove } from './canMove'

test.each([
  ['2027-03-05 10:31:00', '3', true],
  ['2027-03-05 10:30:00', '3', false],
  ['2027-03-05 10:30:59', '3', false],
  ['2027-03-06 09:00:00', '7', false],
  [undefined, '3', true],
] as const)('a lesson that ends at %s, for an enrolment of status %s: %s', (end_time, status, moves) =>
  expect(canMove({ end_time }, status, '2027-03-05 10:30')).toBe(moves),
)
