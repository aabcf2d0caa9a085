import dayjs from 'dayjs'
import { regions } from './places'
import type { CourseClass, Lesson } from './types'
import { dayAt, text } from './values'

type Venue = [districtId: string, eng: string, zho: string]
const venues = {
  mongKok: ['201', 'Room 1203, Nathan Centre, 580 Nathan Road, Mong Kok', '旺角彌敦道580號彌敦中心1203室'],
  causewayBay: ['102', 'Flat B, 9/F, 22 Yee Wo Street, Causeway Bay', '銅鑼灣怡和街22號9樓B室'],
  wanChai: ['102', 'Harbour Arts Academy, 88 Lockhart Road', '駱克道88號海港藝術書院'],
  kwunTong: ['205', 'Studio 5, 71 How Ming Street', '巧明街71號5號工作室'],
  shaTin: ['301', 'Sha Tin Jockey Club Swimming Pool', '沙田賽馬會游泳池'],
  victoriaPark: ['103', 'Victoria Park Swimming Pool', '維多利亞公園游泳池'],
  taiPo: ['302', '3/F, 12 Kwong Fuk Road', '廣福道12號3樓'],
  shamShuiPo: ['202', 'Shop 6, 40 Fuk Wing Street', '福榮街40號6號舖'],
  tungChung: ['401', 'Tung Chung Waterfront Promenade', '東涌海濱長廊'],
} satisfies Record<string, Venue>

type Schedule = { days: number[]; from: string; hours: number }
const weekly = (first: number, count: number, from: string, hours = 1.5): Schedule => ({
  days: Array.from({ length: count }, (_, week) => first + 7 * week),
  from,
  hours,
})
const on = (days: number[], from: string, hours = 1): Schedule => ({ days, from, hours })

const rows: [string, string, keyof typeof venues, number, Schedule, Partial<CourseClass>?][] = [
  ['1001', '1', 'mongKok', 12, weekly(-21, 8, '16:00')],
  ['1002', '2', 'mongKok', 1, on([-9, 3], '18:00')],
  ['1003', '2', 'causewayBay', 1, on([], '18:00')],
  ['1004', '3', 'wanChai', 6, weekly(10, 10, '11:00', 1), { minimum: 3 }],
  ['1005', '4', 'wanChai', 10, weekly(-14, 8, '18:30')],
  ['1006', '5', 'kwunTong', 10, weekly(6, 8, '10:00', 2), { minimum: 4, adjustedPrice: 190 }],
  ['1007', '6', 'victoriaPark', 6, on([5], '19:30')],
  ['1008', '7', 'wanChai', 8, on([9], '16:30', 2.5)],
  ['1009', '8', 'shaTin', 1, on([], '09:00')],
  ['1010', '9', 'causewayBay', 4, weekly(-77, 8, '17:00', 1)],
  ['1011', '10', 'taiPo', 8, weekly(-8, 8, '15:00', 1)],
  ['1012', '11', 'mongKok', 10, weekly(-63, 6, '10:30')],
  ['1013', '12', 'shamShuiPo', 9, weekly(-5, 8, '19:00')],
  ['1014', '13', 'mongKok', 12, on([15, 16], '10:00', 4), { fixedStatus: '3' }],
  ['1015', '14', 'tungChung', 15, on([-6, -4, -2, 0, 1, 3, 5, 8, 10, 12], '07:00')],
  ['1016', '15', 'wanChai', 8, on([7], '14:00', 3)],
  ['1017', '16', 'mongKok', 12, weekly(20, 8, '18:00'), { fixedStatus: '4' }],
  ['1018', '17', 'mongKok', 8, weekly(2, 8, '17:00', 2)],
  ['1019', '18', 'wanChai', 8, weekly(-45, 4, '15:00', 3)],
  ['1020', '19', 'wanChai', 10, weekly(12, 6, '20:00', 1), { fixedStatus: '3', letStudentsDown: true }],
  ['1021', '20', 'wanChai', 6, on([18], '16:00', 2), { fixedStatus: '4' }],
  ['1022', '21', 'taiPo', 8, weekly(9, 6, '11:00', 1)],
  ['1023', '22', 'tungChung', 12, weekly(-50, 4, '18:00', 1)],
  ['1024', '23', 'tungChung', 12, on([14], '18:30'), { fixedStatus: '3', letStudentsDown: true }],
  ['1025', '24', 'taiPo', 10, on([25], '20:00', 2), { fixedStatus: '4' }],
]

const districts = regions.flatMap(region => region.districts)
const positionOf = (districtId: string) => {
  const { latitude, longitude } = districts.find(({ id }) => id === districtId)!.position
  return { latitude, longitude }
}

export const classCode = (id: string) => `KV${dayjs().format('YY')}${id.slice(1)}`

export const createClasses = (): CourseClass[] =>
  rows.map(([id, courseId, venue, vacancy, , details]) => {
    const [districtId, eng, zho] = venues[venue]
    return {
      id,
      courseId,
      code: classCode(id),
      districtId,
      address: text(eng, zho),
      position: positionOf(districtId),
      vacancy,
      minimum: 1,
      views: 40 + 17 * (Number(id) % 23),
      shares: Number(id) % 5,
      ...details,
    }
  })

export const createLessons = (): Lesson[] =>
  rows.flatMap(([classId, , , vacancy, { days, from, hours }, details]) =>
    days.map((day, position) => {
      const start = dayAt(day, from)
      return {
        id: `${classId}${String(position + 1).padStart(2, '0')}`,
        classId,
        start,
        end: dayjs(start).add(hours, 'hour').toDate(),
        cancelled: details?.fixedStatus === '3',
        vacancy,
        minimum: 1,
        swapLimit: 2,
      }
    }),
  )
