import type { ListedCourse } from '@/ui/CourseListCard'

/** A picture that needs no server. */
const landscape = (sky: string) =>
  'data:image/svg+xml,' +
  encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="900"><rect width="1600" height="900" fill="${sky}"/>` +
      '<circle cx="1150" cy="330" r="170" fill="#EDBC32"/><path d="M0 900L520 380L900 760L1120 560L1600 900Z" fill="#9EC9C1"/></svg>',
  )
export const landscapes = ['#F5E1C4', '#CCEDFF', '#FFE9DD', '#DEF7EE'].map(landscape)

export const course: ListedCourse = {
  course_id: '1',
  course_title: '水彩入門 Watercolour for Beginners',
  course_type_id: '1',
  district_name: '旺角 Mong Kok',
  image: [{ image_type_id: '4', path: landscapes[0], width: 1600, height: 900 }],
  price: 800,
  price_per_lession: '1,080',
  vacancy: 10,
  number_student_registration: 7,
}

export const districts = [
  '中環',
  '灣仔',
  '銅鑼灣',
  'Wan Chai',
  'Central and Western',
  'Tsim Sha Tsui',
  'Causeway Bay and Happy Valley (east of the racecourse)',
]
