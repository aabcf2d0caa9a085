import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { CourseType, Numeric, PlanTransaction } from '@/api/records'
import { ANY_LESSON, ONE_LESSON } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { nextCreateScreen } from '@/screens/shared/teaching/nextCreateScreen'
import { isAmong, takePlan } from '@/screens/shared/teaching/plans'
import { useReadiness } from '@/screens/shared/teaching/useReadiness'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { setCreateCourseFreeInfo } from '@/tasks'
import type { CourseFormParams } from './form/params'
import { useUnusedPlans } from './useUnusedPlans'

type FreeCourse = Omit<CourseFormParams, 'course_type_id'> & { course_type_id: CourseType }
type Asked = { params: CourseFormParams; next: ReturnType<typeof nextCreateScreen>; lessons: Numeric }
type Options = {
  /** A tab bar stays below what follows; any other screen gives way to a step that comes before the form. */
  isTab?: boolean
}

/** Lists a course without payment: gets it a plan, then leads to the next step that is missing. */
export function useFreePlan({ isTab }: Options = {}) {
  const dispatch = useDispatch()
  const t = useStrings()
  const navigation = useNavigation()
  const readiness = useReadiness()
  const { paymentPurchasePlanResponse: current } = useSlice('createPaymentPurchasePlan')
  const [wait, isWaiting] = useWaiting()
  const asked = useRef<Asked>(undefined)
  const askUnused = useUnusedPlans()
  /** The reply was lost, or came while the tutor was elsewhere. Who has used the plan since, only the server knows. */
  const mayBeRecorded = useRef(false)

  const goOn = (plan: PlanTransaction) => {
    // Nobody is called back. The next press finds it.
    mayBeRecorded.current = !navigation.isFocused()
    if (!asked.current || mayBeRecorded.current) return
    const { next, params, lessons } = asked.current
    takePlan(dispatch, plan, lessons)
    const open = isTab || next === SCREENS.CreateCourseFillDetail ? navigation.push : navigation.replace
    open(next, { params })
  }
  const [record, isRecording] = useRequest(setCreateCourseFreeInfo, {
    success: goOn,
    failure: showAlert,
    unanswered() {
      mayBeRecorded.current = true
      showAlert(t.service_not_available)
    },
  })

  const begin = async (course: FreeCourse, lessons: Numeric) => {
    const brought = await readiness.need()
    if (!brought) return
    const isOneLesson = course.course_type_id === ANY_LESSON && Number(lessons) === 1
    const course_type_id = isOneLesson ? ONE_LESSON : course.course_type_id
    const params = { ...course, free_course: true, amount: 0 }
    asked.current = { params, next: nextCreateScreen(...brought, { needsPayout: false }), lessons }
    // A free plan that was recorded before and not used serves like a new one. Whoever has left the form of a listed class
    // without a change has left its plan, too: it is still the current one. Any other may be in use on another phone.
    const left = !mayBeRecorded.current && course.courseUpdate && current
    const unused = left || mayBeRecorded.current ? await askUnused(course_type_id, lessons) : []
    if (!unused) return
    const plan = unused.findLast(row => !left || isAmong([left], row))
    if (plan) goOn(plan)
    else record({ course_type_id, table_price_regular_course_id: lessons || '' })
  }
  return {
    loading: isWaiting || isRecording,
    /** `lessons` is the size of the plan; a private course may have none. */
    listForFree: (course: FreeCourse, lessons: Numeric) => void wait(begin(course, lessons)),
  }
}
