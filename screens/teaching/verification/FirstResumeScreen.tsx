import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { updateCv } from '@/tasks'
import type { CourseFormOpening } from '../form/params'
import { PlansToUse } from '../PlansToUse'
import { StepFrame } from './StepFrame'

/** A tutor without a CV writes one before the first course. */
export function FirstResumeScreen({ route }: StaticScreenProps<CourseFormOpening>) {
  const t = useStrings()
  const navigation = useNavigation()
  const [save, loading] = useRequest(updateCv, {
    success: () => navigation.replace(SCREENS.CreateCourseFillDetail, { params: route.params?.params }),
    failure: showAlert,
  })
  return (
    <StepFrame title={t.add_new_cv} heading={t.introduceYourself} loading={loading} above={<PlansToUse />}>
      <ResumeEditor button={t.next} onSave={({ resume_name: _, ...resume }) => save({ ...resume })} />
    </StepFrame>
  )
}
