import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import { showAlert } from '@/state/alerts'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { getListResumes, updateCv } from '@/tasks'
import type { CourseFormOpening } from '../form/params'
import { PlansToUse } from '../PlansToUse'
import { StepFrame } from './StepFrame'

/** A tutor without a CV writes one before the first course. */
export function FirstResumeScreen({ route }: StaticScreenProps<CourseFormOpening>) {
  const t = useStrings()
  const navigation = useNavigation()
  const goOn = () => navigation.replace(SCREENS.CreateCourseFillDetail, { params: route.params?.params })
  const resumes = useAnswer(getListResumes, {}, { quiet: true })
  const look = useQuestion(getListResumes, () => {})
  const [save, loading] = useRequest(updateCv, {
    success: goOn,
    failure: showAlert,
    unanswered: cause => void look().then(written => !written?.length && showAlert(cause)),
  })
  // One that was saved without a reply, or that an earlier step didn't hear of.
  const hasResume = !!resumes.answer?.length
  const skip = useEffectEvent(goOn)
  useEffect(() => {
    if (hasResume) skip()
  }, [hasResume])
  return (
    <StepFrame title={t.add_new_cv} heading={t.introduceYourself} loading={loading} above={<PlansToUse />}>
      <ResumeEditor button={t.next} onSave={({ resume_name: _, ...resume }) => save({ ...resume })} />
    </StepFrame>
  )
}
