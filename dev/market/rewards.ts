import type { Gift, Redemption, Store } from './types'
import { dayAt, text } from './values'

export const stores: Store[] = [
  {
    id: '1',
    name: text('Tai Ping Books', '太平書店'),
    places: [
      { id: '11', address: text('18 Sai Yeung Choi Street South, Mong Kok', '旺角西洋菜南街18號') },
      { id: '12', address: text('5 Johnston Road, Wan Chai', '灣仔莊士敦道5號') },
    ],
  },
  {
    id: '2',
    name: text('Kam Fung Café', '錦峰冰室'),
    places: [
      { id: '21', address: text('33 Fuk Wa Street, Sham Shui Po', '深水埗福華街33號') },
      { id: '22', address: text('Shop 12, New Town Plaza, Sha Tin', '沙田新城市廣場12號舖') },
    ],
  },
]

const gift = (id: string, storeId: string, stamps: number, name: [string, string], about: [string, string]): Gift => ({
  id,
  storeId,
  stamps,
  name: text(...name),
  description: text(...about),
  picture: `pictures/gifts/${id}.jpg`,
  perPerson: 2,
  quota: 100,
  due: dayAt(60, '23:59'),
})
export const createGifts = (): Gift[] => [
  gift('1', '1', 5, ['HK$50 book voucher', '$50書券'], ['For any book or stationery.', '適用於任何書籍及文具。']),
  gift(
    '2',
    '2',
    3,
    ['Milk tea and pineapple bun', '奶茶菠蘿包套餐'],
    ['Hot or iced, butter included.', '冷熱任選，包牛油。'],
  ),
  gift(
    '3',
    '1',
    12,
    ['Sketchbook and pencils', '素描簿連鉛筆套裝'],
    ['120 pages and six pencils.', '120頁素描紙及六支鉛筆。'],
  ),
  gift('4', '1', 20, ['Canvas tote bag', '帆布袋'], ['Carries a week of homework.', '裝得下一星期的功課。']),
  gift(
    '5',
    '2',
    8,
    ['Afternoon tea for two', '雙人下午茶'],
    ['Monday to Thursday, 2 to 5 pm.', '星期一至四，下午2至5時。'],
  ),
]
export const createRedemptions = (): Redemption[] => [
  {
    id: '1',
    studentId: '201',
    giftId: '2',
    placeId: '21',
    quantity: 1,
    coupon: 'KV-8F3K-21',
    created: dayAt(-20),
    used: true,
  },
  {
    id: '2',
    studentId: '201',
    giftId: '1',
    placeId: '12',
    quantity: 1,
    coupon: 'KV-2M7Q-12',
    created: dayAt(-3),
    used: false,
  },
]
