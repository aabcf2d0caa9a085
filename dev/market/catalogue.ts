import type { AgeGroup, PublishedVersion } from '@/api/records'
import type { Category, Named, PlanPrice, Text } from './types'
import { text } from './values'

const named = (rows: [eng: string, zho: string][], first = 1): Named[] =>
  rows.map(([eng, zho], position) => ({ id: String(first + position), name: text(eng, zho) }))

const colours = ['#E8743B', '#2F7F93', '#7A5BB5', '#C94F63', '#3C8C5A', '#B8862B']
export const categories: Category[] = named([
  ['Secondary school', '中學補習'],
  ['Primary school', '小學補習'],
  ['Music', '音樂'],
  ['Languages', '語言'],
  ['Sports', '運動'],
  ['Coding & STEM', '編程及STEM'],
  ['Wellness', '身心健康'],
  ['Art', '藝術'],
  ['Cooking', '烹飪'],
  ['Early childhood', '幼兒教育'],
  ['Dance', '舞蹈'],
  ['Photography', '攝影'],
]).map((category, position) => ({
  ...category,
  picture: `pictures/categories/${category.id}.jpg`,
  colour: colours[position % colours.length],
}))

export const courseLanguages = named([
  ['Cantonese', '廣東話'],
  ['English', '英語'],
  ['Putonghua', '普通話'],
])
export const appLanguages = [
  { alias: 'zho', name: text('繁體中文') },
  { alias: 'eng', name: text('English') },
] as const
export const genders = [
  { id: 1, name: text('Male', '男') },
  { id: 2, name: text('Female', '女') },
]
export const ageGroups: { value: AgeGroup['value']; label: Text }[] = [
  { value: '1', label: text('3 - 5', '3至5歲') },
  { value: '2', label: text('6 - 11', '6至11歲') },
  { value: '3', label: text('12 - 17', '12至17歲') },
  { value: '4', label: text('18 - 59', '18至59歲') },
  { value: '5', label: text('60+', '60歲或以上') },
]
export const courseTypes = [
  { id: '1', name: text('Regular course, all lessons', '常規課程（全期報名）'), location: 1 },
  { id: '2', name: text('Private tutoring', '私人預約'), location: 3 },
  { id: '3', name: text('Regular course, one lesson', '常規課程（單堂報名）'), location: 1 },
  { id: '4', name: text('Regular course, any lessons', '常規課程（自選堂數）'), location: 1 },
] as const
/** What a listing costs, by the lessons that it may have. */
export const planPrice = (maxLessons: number) => 60 + 10 * maxLessons
/** The app takes the id of a price for the number of lessons that it buys. */
export const planPrices = courseTypes.flatMap(({ id: courseType }) =>
  [1, 2, 4, 6, 8, 10, 12, 16, 20].map((maxLessons): PlanPrice => ({
    id: String(maxLessons),
    courseType,
    maxLessons,
    price: planPrice(maxLessons),
  })),
)
export const PLAN_DAYS = 90
/** The marketplace's share of a tuition fee. */
export const COMMISSION = 0.15

export const imageTypes = [
  { id: '3', name: text('Course picture (4:3)', '課程圖片（4:3）') },
  { id: '4', name: text('Cover picture (16:9)', '封面圖片（16:9）') },
]
export const approvalChoices = [
  { id: 1, name: text('Approve at once', '自動確認') },
  { id: 2, name: text('I answer each request', '手動確認') },
]
export const swapChoices = [
  { id: 1, name: text('Lessons can be swapped', '可以調堂') },
  { id: 0, name: text('No swaps', '不可調堂') },
]
export const redeemChoices = [
  { id: 1, name: text('Stamps buy a place', '可用印花換領') },
  { id: 0, name: text('No redemption', '不設換領') },
]

export const reportReasons = named([
  ['The tutor did not turn up', '導師缺席'],
  ['The lesson differs from its description', '課堂與描述不符'],
  ['The venue is unsuitable', '場地不合適'],
  ['Other', '其他'],
])
export const declineReasons = named([
  ['The class is full', '班額已滿'],
  ['The level does not fit', '程度不適合'],
  ['The time no longer works', '時間未能配合'],
])
export const banks = named([
  ['Victoria Bank', '維港銀行'],
  ['Lion Rock Savings Bank', '獅子山儲蓄銀行'],
  ['Star Ferry Commercial Bank', '天星商業銀行'],
  ['Jubilee Bank', '金禧銀行'],
])
/** In the order in which the enrolment screen expects the last three. */
export const paymentMethods = [
  { id: '1', name: text('Bank transfer', '銀行轉賬'), path: 'pictures/payments/bank.jpg' },
  { id: '2', name: text('PayMe'), path: 'pictures/payments/payme.jpg' },
  { id: '3', name: text('PayPal'), path: 'pictures/payments/paypal.jpg' },
  { id: '4', name: text('Credit card', '信用卡'), path: 'pictures/payments/card.jpg', public_key: 'pk_test_market' },
] as const

export const keywords = {
  1: text('Wan Chai,Sha Tin,Mong Kok,Kwun Tong', '灣仔,沙田,旺角,觀塘'),
  2: text('DSE Maths,Piano,Swimming,Coding,Yoga', 'DSE數學,鋼琴,游泳,編程,瑜伽'),
}
export const publishedVersion: PublishedVersion = { number: '1.0.0' }
