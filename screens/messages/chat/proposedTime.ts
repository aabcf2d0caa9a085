import { ENG, type LanguageCode } from '@/app/constants/codes'

/** "2027-03-05 09:00 - 10:00" or "2027年03月05日 09:00至10:00" */
export function proposedTime(
  { start_time = '', end_time = '' }: { start_time?: string; end_time?: string },
  lang: LanguageCode,
) {
  const [day, from = ''] = start_time.split(' ')
  const times = [from, end_time.split(' ')[1] ?? ''].map(time => time.slice(0, 5))
  if (lang === ENG) return `${day} ${times.join(' - ')}`
  const [year, month, date] = day.split('-')
  return `${year}年${month}月${date}日 ${times.join('至')}`
}
