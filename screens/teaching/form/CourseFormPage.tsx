import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVText } from '@/ui/KVText'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { PlanSteps } from '../PlanSteps'
import { showHelp } from '../showHelp'
import { CourseFields } from './CourseFields'
import type { CourseForm } from './courseForm'
import { CoursePictures } from './CoursePictures'
import { fieldGroups } from './fields'
import { FormButtons } from './FormButtons'
import { LessonCards } from './LessonCards'
import { LessonCount } from './LessonCount'
import type { Listing } from './listing'
import { ResumePicker } from './ResumePicker'
import { useCourseForm } from './useCourseForm'
import type { CourseLists } from './useCourseLists'
import { useLeaving } from './useLeaving'
import { VenueCards } from './VenueCards'

type Props = { listing: Listing; start: CourseForm; lists: CourseLists; title: string }

export function CourseFormPage({ listing: opened, start, lists, title }: Props) {
  const t = useStrings()
  const { listing, form, publish, publishing, preview, previewing } = useCourseForm(opened, start, lists)
  const leave = useLeaving(listing)

  const parts = { form, listing, lists }
  return (
    <ScreenFrame
      title={title}
      back={leave}
      loading={lists.loading || previewing || publishing}
      scroll
      contentStyle={styles.page}
    >
      {!listing.params.courseUpdate && (
        <>
          <PlanSteps plan={listing.plan} />
          <KVText size="large" style={styles.heading}>
            {t.fillInCourseDetails}
          </KVText>
        </>
      )}
      <SectionHeading text={t.information} />
      <CourseFields {...parts} names={fieldGroups.introduction} />
      {!isPrivate(listing) && <LessonCount form={form} />}
      <CourseFields {...parts} names={fieldGroups.conditions} />
      <View style={styles.cards}>
        {isPrivate(listing) ? <VenueCards {...parts} /> : <LessonCards {...parts} />}
        <KVTitledBox titleHeader={t.details} child={<CourseFields {...parts} names={fieldGroups.texts} />} />
      </View>
      <View style={styles.part}>
        <CoursePictures {...parts} />
      </View>
      <View style={styles.part}>
        <SectionHeading text={t.tutorCV} onQuestion={() => showHelp(t.tutorCV, t.help_tutor_resume)} />
        <ResumePicker {...parts} />
      </View>
      <FormButtons onPublish={publish} onPreview={preview} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 10 },
  heading: { marginVertical: 8, textAlign: 'center', color: COLORS.BLUE },
  // Clear of the tabs that rise above the cards.
  cards: { gap: 30, paddingTop: 20 },
  part: { marginTop: 10 },
})
