import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useForm } from '@/state/form'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { PlanSteps } from '../PlanSteps'
import { showHelp } from '../showHelp'
import { CourseFields } from './CourseFields'
import type { CourseForm } from './courseForm'
import { CoursePictures } from './CoursePictures'
import { courseRequest } from './courseRequest'
import { fieldGroups } from './fields'
import { finishedForm } from './finishedForm'
import { FormButtons } from './FormButtons'
import { formRules, lessonFault } from './formRules'
import { LessonCards } from './LessonCards'
import { LessonCount } from './LessonCount'
import { isLocked, isPrivate, type Listing } from './listing'
import { ResumePicker } from './ResumePicker'
import type { CourseLists } from './useCourseLists'
import { useLeaving } from './useLeaving'
import { usePreview } from './usePreview'
import { usePublishing } from './usePublishing'
import { VenueCards } from './VenueCards'

type Props = { listing: Listing; start: CourseForm; lists: CourseLists; title: string }

export function CourseFormPage({ listing, start, lists, title }: Props) {
  const t = useStrings()
  const { plan, isTaken, params } = listing
  const { courseUpdate, repost } = params
  const { publish, publishing } = usePublishing(listing)
  const { loading } = useSlice('getListImageType')

  /** Whether the lessons' times make sense; if not, the tutor is told. */
  const timesHold = (typed: CourseForm, mayBeOver: boolean) => {
    const fault = isLocked(listing) ? undefined : lessonFault(typed, mayBeOver || !!courseUpdate)
    if (fault) showAlert(t[fault])
    return !fault
  }
  // Read when it is sent: the picture chosen last may still be on its way to its second shape.
  const finished = () => finishedForm(form.current(), listing, lists.resumes)

  const form = useForm(start, {
    rules: values => formRules(values, listing, t),
    onSubmit(typed) {
      const question = courseUpdate ? t.confirm_update_course : t.confirm_create_course
      // The server judges days that are over, unless students have places in a class that is listed again.
      if (timesHold(typed, !(repost && isTaken))) publish(() => courseRequest(finished(), listing), question)
    },
    onInvalid(field) {
      // A missing picture says so in its place, unless the server hasn't told which ones there are.
      if (field !== 'listImages') showAlert(t.please_complete_form)
      else if (!lists.pictureTypes.length) showAlert(t.service_not_available)
    },
  })
  const { preview, previewing } = usePreview(listing, lists, finished)
  const lookOver = form.submitTo(typed => timesHold(typed, false) && preview())
  const leave = useLeaving(form, listing)

  const parts = { form, listing, lists }
  return (
    <ScreenFrame
      title={title}
      back={leave}
      loading={loading || publishing || previewing}
      scroll
      contentStyle={styles.page}
    >
      {!courseUpdate && (
        <>
          <PlanSteps plan={plan} />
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
      <FormButtons onPublish={form.submit} onPreview={lookOver} />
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
