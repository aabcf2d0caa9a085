import type { CalendarEvent, CalendarLesson } from '@/api/records'
import { missingEvents } from './googleEvents'

const ids = { course_id: '1', course_class_id: '1', course_type_id: '1', code: 'A', course_status: '0' } as const
const at = { start_time: '09:00:00', end_time: '10:30:00', is_swap: 0 }
const lesson = (course_title: string, start_date: string, address: string): CalendarLesson => ({
  ...ids,
  ...at,
  course_title,
  start_date,
  address,
})
const day = (...item: CalendarLesson[]) => ({ selected: true, selectedColor: '', item }) as const
const month = {
  calendarObj: {
    '2027-03-09': day(lesson('Online', '2027-03-09', ''), lesson('Piano', '2027-03-09', 'Central')),
    '2027-03-02': day(lesson('Piano', '2027-03-02', 'Central')),
  },
  days: [],
  render: [],
}

/** As Google gives an event back: without what is empty, in the calendar's own zone. */
const inTokyo = ({ dateTime = '' }: CalendarEvent['start'] = {}) => ({
  dateTime: new Date(Date.parse(dateTime) + 9 * 3600e3).toISOString().replace('.000Z', '+09:00'),
})
const given = ({ start, end, summary, location }: CalendarEvent) => ({
  ...{ start: inTokyo(start), end: inTokyo(end), summary },
  ...(location && { location }),
})

test('the calendar lacks what it holds at no such time or place, in the order of the month', () => {
  const all = missingEvents(month, {})
  expect(all.map(({ summary }) => summary)).toEqual(['Online', 'Piano', 'Piano'])
  const [online, piano, earlier] = all
  expect(missingEvents(month, { items: [online, earlier].map(given) })).toEqual([piano])
  expect(missingEvents(month, { items: [online, { ...piano, location: 'Sha Tin' }].map(given) })).toEqual([
    piano,
    earlier,
  ])
})
