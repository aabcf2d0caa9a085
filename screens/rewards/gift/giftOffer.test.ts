import { giftOffer } from './giftOffer'

const gift = {
  stamp_required_qty: '5',
  redeem_person_qty: 3,
  redeem_quota_qty: 10,
  redeem_total_qty: 4,
  redemption_due_date: '2027-03-05 21:30:00',
}

test.each([
  ['exactly enough stamps', {}, '10', 2, { quantity: 2, stamps: 10, isAffordable: true, most: 3, left: 6, days: 2 }],
  ['one stamp too few', {}, 9, 2, { stamps: 10, isAffordable: false }],
  ['fewer for each person than before', { redeem_person_qty: 1 }, 20, 3, { quantity: 1, stamps: 5, most: 1 }],
  ['no number for each person', { redeem_person_qty: undefined }, 20, 1, { quantity: 1, most: 1 }],
  ['no last day', { redemption_due_date: undefined }, 5, 1, { days: undefined }],
  ['a last day in the past', { redemption_due_date: '2020-01-01' }, 5, 1, { days: 0 }],
])('a gift with %s', (_, changed, memeber_remain_stamp, wished, offer) =>
  expect(
    giftOffer({ Freegift: { ...gift, ...changed }, memeber_remain_stamp }, wished, '2027-03-03 09:30'),
  ).toMatchObject(offer),
)
