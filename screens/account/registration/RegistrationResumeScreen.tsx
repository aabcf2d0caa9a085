import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import type { LongSignUp } from './longTutorSignUp'

/** A new tutor's first CV. */
export function RegistrationResumeScreen({ route }: StaticScreenProps<{ params: LongSignUp }>) {
  const t = useStrings()
  const navigation = useNavigation()
  return (
    <ScreenFrame title={t.register} scroll>
      <ResumeEditor
        button={t.next}
        needsExperience={false}
        onSave={({ education, award, certification, teacher_experience }) => {
          const resume = { education, award, certification, teacher_experience }
          navigation.navigate(SCREENS.RegisterTeacherStepThree, { params: { ...route.params.params, ...resume } })
        }}
      />
    </ScreenFrame>
  )
}
