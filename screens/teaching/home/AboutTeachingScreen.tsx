import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { TeacherHomePage } from './TeacherHomePage'

/** Tells tutors what the marketplace is. */
export function AboutTeachingScreen() {
  const t = useStrings()
  return (
    <TeacherHomePage
      title={t.whatIsKelvora}
      heading={<SectionHeading text={t.what_is_kelvora_title} />}
      button={t.createACourse}
    />
  )
}
