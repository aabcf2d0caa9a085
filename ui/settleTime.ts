/**
 * What becomes of an hour and a minute typed by hand: whatever isn't a time of day becomes "00", and the minute
 * goes to the nearest of "00", "05", … "55". Null when nothing was typed.
 */
export function settleTime(hour: string, minute: string): readonly [hour: string, minute: string] | null {
  if (!hour && !minute) return null
  const settledHour = hour && Number(hour) < 24 ? hour : '00'
  // The hour stays what it is, so 58 goes back to 55.
  const nearest = Number(minute) > 59 ? 0 : Math.min(55, Math.round(Number(minute) / 5) * 5)
  return [settledHour, String(nearest).padStart(2, '0')]
}
