import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { updateCv } from '@/tasks/money'
import type { CourseFormOpening } from '../form/params'
import { PlansToUse } from '../PlansToUse'
import { StepFrame } from './StepFrame'

/** A tutor without a CV writes one before the first course. */
export function FirstResumeScreen({ route }: StaticScreenProps<CourseFormOpening>) {
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const navigation = useNavigation()
  const { loading } = useSlice('updateCv')
  const save = useRequest(updateCv, {
    success: () => navigation.replace(SCREENS.CreateCourseFillDetail, { params: route.params?.params }),
    failure: showAlert,
  })
  return (
    <StepFrame title={t.add_new_cv} heading={t.introduceYourself} loading={loading} above={<PlansToUse />}>
      <ResumeEditor
        button={t.next}
        onSave={({ resume_name: _, ...resume }) => save({ ...base(type), ...resume }, type)}
      />
    </StepFrame>
  )
}
