import dayjs from 'dayjs'
import { createHash } from 'node:crypto'
import { setTimeout as wait } from 'node:timers/promises'
import type { Text } from './types'

// The wire has Hong Kong's times, wherever this runs.
process.env.TZ = 'Asia/Hong_Kong'

export const text = (eng: string, zho = eng): Text => ({ eng, zho })
export const md5 = (password: string) => createHash('md5').update(password).digest('hex')

/** A day counted from today, at "HH:mm". */
export function dayAt(offset: number, time = '12:00') {
  const [hour, minute] = time.split(':').map(Number)
  return dayjs().startOf('day').add(offset, 'day').hour(hour).minute(minute).toDate()
}

/** Waits for the next day when this one has less than that time left: a marketplace is made around the present day. */
export async function dayThatLasts(time: number) {
  const left = +dayAt(1, '00:00') - Date.now()
  if (left < time) await wait(left)
}

/** The wire's forms of a moment. */
export const dateText = (at: Date) => dayjs(at).format('YYYY-MM-DD')
export const timeText = (at: Date) => dayjs(at).format('HH:mm:ss')
export const momentText = (at: Date) => dayjs(at).format('YYYY-MM-DD HH:mm:ss')
