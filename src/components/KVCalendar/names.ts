import dayjs from 'dayjs'
import { ENG, ZHO } from '@/app/constants/codes'

export const weekdays = {
  [ENG]: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  [ZHO]: ['日', '一', '二', '三', '四', '五', '六'],
}

type Look = {
  lang?: string
  /** Of the English title: y stands for the year, M for the month. */
  monthFormat?: string
  /** In place of the English names. */
  monthNames?: readonly string[]
}
export function titleOf(month: Date, { lang, monthFormat = 'yyyy MMMM', monthNames }: Look) {
  if (lang !== ENG) return `${month.getFullYear()}年 ${lang === ZHO ? `${month.getMonth() + 1}月` : ''}`
  const name = monthNames?.[month.getMonth()]
  const format = monthFormat.replaceAll('y', 'Y').replace('MMMM', name ? `[${name}]` : 'MMMM')
  return dayjs(month).format(format)
}
