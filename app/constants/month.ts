/** The days that a month view shows: whole weeks, from the one of the first day to the one of the last. */
export function weeksOfMonth(month: Date, firstDay = 0) {
  const [year, index] = [month.getFullYear(), month.getMonth()]
  const before = (new Date(year, index, 1).getDay() - firstDay + 7) % 7
  const length = new Date(year, index + 1, 0).getDate()
  const weeks = Math.ceil((before + length) / 7)
  return Array.from({ length: weeks }, (_week, week) =>
    Array.from({ length: 7 }, (_day, day) => new Date(year, index, week * 7 + day + 1 - before)),
  )
}

export const sameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString()
