import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'react-redux'
import { ALL_LESSONS } from '@/app/constants/codes'
import { useNavigation } from '@/app/stack/useNavigation'
import { draftOf } from '@/screens/shared/teaching/courseDrafts'
import { showAlert } from '@/state/alerts'
import type { RootState } from '@/state/slices'
import { useQuestion } from '@/state/useQuestion'
import { getTeacherClassDetail } from '@/tasks'
import { emptyForm, type CourseForm } from './courseForm'
import { asPlain, listedForm } from './listedForm'
import { takenPlaces, type Listing } from './listing'
import type { CourseFormParams } from './params'
import { resumedForm } from './resumedForm'

type Start = { listing: Listing; start: CourseForm }

/** The current plan and what was typed for it. Both are settled now: another course can be begun while the form is open. */
function begin({ createPaymentPurchasePlan, numberLesson, saveValue }: RootState, params: CourseFormParams) {
  const plan = createPaymentPurchasePlan.paymentPurchasePlanResponse
  const id = (plan && plan.teacher_purchase_plan_transaction_id) || ''
  const course_type_id = (plan && plan.course_type_id) || params.course_type_id || ALL_LESSONS
  const listing: Listing = { plan, params, course_type_id, taken: 0, isResumed: false }
  const draft = params.repost ? undefined : draftOf(saveValue.dataCreateCourseFillDetail, id)
  return { listing, draft, lessons: Number(numberLesson.lots) || 0 }
}

/** What the course form begins with: nothing, what was left unfinished, or a listed class once it has been read. */
export function useStart(params: CourseFormParams) {
  const navigation = useNavigation()
  const { getState } = useStore<RootState>()
  const [{ listing, draft, lessons }] = useState(() => begin(getState(), params))
  const [opened, setOpened] = useState<Start | undefined>(
    params.repost || draft ? undefined : { listing, start: emptyForm(lessons) },
  )

  // A class that couldn't be read must not be written over with an empty form.
  const askClass = useQuestion(getTeacherClassDetail, cause => showAlert(cause, navigation.goBack))
  const read = useEffectEvent(() => {
    const { repost, course_id = '', course_class_id = '', course_type_id = '' } = params
    if (repost)
      void askClass({ course_id, course_class_id, course_type_id }).then(detail => {
        if (!detail) return
        const listed = listedForm(detail, !!params.courseUpdate, lessons)
        setOpened({ listing: { ...listing, listed, taken: takenPlaces(detail) }, start: asPlain(listed) })
      })
    if (draft) void resumedForm(draft).then(start => setOpened({ listing: { ...listing, isResumed: true }, start }))
  })
  useEffect(() => read(), [])
  return opened
}
