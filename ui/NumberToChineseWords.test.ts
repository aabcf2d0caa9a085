import { NumberToChineseWords } from './NumberToChineseWords'

const { labels, intToChinese, toWordsOrdinal } = NumberToChineseWords
const write = (value: number, keepLeadingOne?: number) =>
  intToChinese(value, labels.digits, labels.units, labels.minus, keepLeadingOne)

test.each([
  [0, '零'],
  [12, '十二'],
  [105, '一百零五'],
  [1001, '一千零一'],
  [10_001, '一萬零一'],
  [110_000, '十一萬'],
  [100_000_000, '一億'],
  [100_020_000, '一億零二萬'],
  [1_000_000_000_007, '一兆零七'],
  [-3.7, '負三'],
])('%d is %s', (value, words) => expect(write(value)).toBe(words))

test('a leading one is kept on request and left out of ordinals', () => {
  expect([write(10, 1), toWordsOrdinal(12)]).toEqual(['一十', '第十二'])
})
