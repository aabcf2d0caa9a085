import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { CourseType, Numeric } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { nextCreateScreen } from '@/screens/shared/nextCreateScreen'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { numberLesson } from '@/state/slices/local'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { mergeNewData, setCreateCourseFreeInfo } from '@/tasks/money'
import type { CourseFormParams } from './form/params'
import { useReadiness } from './useReadiness'

const {
  REGULAR_COURSE_ENROL_SINGLE_LESSON_ONE_TIMES_LOTS: ONE_LESSON,
  REGULAR_COURSE_ENROL_SINGLE_OF_ANY_LESSON_MULTIPLE_TIMES_LOTS: ANY_LESSONS,
} = CourseTypeCode

type FreeCourse = Omit<CourseFormParams, 'course_type_id'> & { course_type_id: CourseType }
type Options = {
  /** A tab bar stays below what follows; any other screen gives way to a step that comes before the form. */
  isTab?: boolean
}

/** Lists a course without payment: gets it a plan, then leads to the next step that is missing. */
export function useFreePlan({ isTab }: Options = {}) {
  const { type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { account, resumes, loading } = useReadiness()
  const { loading: recording } = useSlice('setCreateCourseFreeInfo')
  const asked = useRef<CourseFormParams>(undefined)

  const record = useRequest(setCreateCourseFreeInfo, {
    success(plan) {
      dispatch(mergeNewData(plan))
      const next = nextCreateScreen(account, resumes, { needsPayout: false })
      const open = isTab || next === SCREENS.CreateCourseFillDetail ? navigation.push : navigation.replace
      open(next, { params: asked.current })
    },
    failure: showAlert,
  })

  return {
    loading: loading || recording,
    /** `lessons` is the size of the plan; a private course may have none. */
    listForFree(course: FreeCourse, lessons: Numeric) {
      const isOneLesson = course.course_type_id === ANY_LESSONS && Number(lessons) === 1
      asked.current = { ...course, free_course: true, amount: 0 }
      dispatch(numberLesson(Number(lessons)))
      record(
        {
          ...base(type),
          type,
          course_type_id: isOneLesson ? ONE_LESSON : course.course_type_id,
          table_price_regular_course_id: lessons || '',
        },
        type,
      )
    },
  }
}
