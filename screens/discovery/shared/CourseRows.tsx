import { memo, useEffect, useRef, type ComponentProps } from 'react'
import type { FlatList } from 'react-native'
import type { Advertisement, Course, CourseState, FoundCourse } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { roundHalf } from '@/app/constants/utils'
import { RefreshingList, type ListProps } from '@/screens/shared/page/RefreshingList'
import type { From } from '@/screens/shared/page/useAnswer'
import { CourseListCard } from '@/ui/CourseListCard'
import { AdvertisementRow } from './AdvertisementRow'
import { openCourse } from './openCourse'

/** What a card shows beside the course's own fields. */
type CardProps = Omit<ComponentProps<typeof CourseListCard>, 'data' | 'index' | 'courseClick' | 'favoriteClick'>

const rating = ({ teacher_review }: Course) => ({
  star: roundHalf(teacher_review?.teacher_review_total_stars ?? 0),
  total_reviewer: teacher_review?.teacher_review_total_comments ?? 0,
})
/** Card props for lists whose rows carry the state of their class, and for those that list the classes. */
export const ofRow = (course: Course & Partial<CourseState>): CardProps => ({
  ...rating(course),
  status: course.status,
  status_name: course.status_name,
  num_of_lession: course.num_of_lession ?? 0,
})
export const ofFirstClass = (course: Course & { CourseClass: CourseState[] }): CardProps =>
  ofRow({ ...course, ...course.CourseClass?.[0] })

type CardRowProps = CardProps & {
  course: Course
  index: number
  courseClick: (id: string) => void
  onHeart: (courseId: string, checked: boolean) => void
}
/** Drawn again only when its own course changes, however long the list is. */
const CardRow = memo(function CardRow({ course, onHeart, ...card }: CardRowProps) {
  return <CourseListCard {...card} data={course} favoriteClick={checked => onHeart(course.course_id, checked)} />
})

/** Only search results hold advertisements. */
const isAdvertisement = (row: Course | FoundCourse | Advertisement): row is Advertisement =>
  'is_adsertise' in row && row.is_adsertise !== 0

type Props<Row extends Course> = Omit<ListProps<Row | Advertisement>, 'row' | 'ref'> & {
  from?: From<unknown>
  data: readonly (Row | Advertisement)[] | undefined
  cardProps: (course: Row) => CardProps
  onHeart: (courseId: string, checked: boolean) => void
  courseClick?: (id: string) => void
  /** What the rows are the answer to; another one is read from its top. */
  question?: unknown
}

/** Every list of courses on the student's side. */
export function CourseRows<Row extends Course>({ cardProps, onHeart, question, ...props }: Props<Row>) {
  const { courseClick = openCourse, ...list } = props
  const rows = useRef<FlatList<Row | Advertisement>>(null)
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [question])
  return (
    <RefreshingList
      testID="lstCourse"
      {...list}
      ref={rows}
      ground={COLORS.GREY}
      row={(row, index) =>
        isAdvertisement(row) ? (
          <AdvertisementRow advertisement={row} />
        ) : (
          <CardRow course={row} index={index} courseClick={courseClick} onHeart={onHeart} {...cardProps(row)} />
        )
      }
    />
  )
}
