import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_MESSAGE } from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { tutorName } from '@/app/rules/tutorName'
import { Backdrop } from '@/ui/Backdrop'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { Portrait } from '../Portrait'
import { ResumeBody } from '../resume/ResumeBody'
import { MoreCoursesLink } from './MoreCoursesLink'
import type { ShownCourse } from './shownCourse'

type Props = {
  course: ShownCourse
  onMessage: () => void
  /** The page is only looked at. */
  disabled?: boolean
}

/** Who gives a course. One from the catalogue names its school instead. */
export function TutorSection({ course, onMessage, disabled }: Props) {
  const { MemberResume: resume, is_course_catalog: isOfSchool } = course
  const t = useStrings()
  return (
    <View style={styles.section}>
      <Backdrop picture="subjects" resizeMode="stretch" style={styles.banner}>
        <View style={styles.names}>
          <KVText role="heading" size="medium-large" style={styles.white}>
            {isOfSchool ? course.school_title : t.about_the_tutor}
          </KVText>
          {!isOfSchool && (
            <KVText size="large" style={styles.white}>
              {tutorName(course)}
            </KVText>
          )}
        </View>
        {!isOfSchool && (
          <KVTouchable
            accessibilityRole="link"
            {...testIdProps('btnMessage')}
            disabled={disabled}
            onPress={onMessage}
            style={styles.message}
          >
            <Image source={IC_MESSAGE} resizeMode="contain" style={styles.icon} />
            <KVText numberOfLines={1} style={[styles.white, styles.bold]}>
              {t.message}
            </KVText>
          </KVTouchable>
        )}
        <View style={styles.portrait}>
          <Portrait path={resume?.resume_image_path || course.avatar} size={110} />
        </View>
      </Backdrop>
      {!isOfSchool && (
        <>
          {resume && <ResumeBody resume={resume} name={resume.teacher_name} gender={resume.gender} />}
          <MoreCoursesLink tutor={course} disabled={disabled} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingTop: 15 },
  banner: { width: WINDOW_WIDTH, height: 200 },
  names: { paddingVertical: 12, paddingHorizontal: 15, gap: 4 },
  white: { color: COLORS.WHITE },
  bold: { fontWeight: '700' },
  message: {
    position: 'absolute',
    top: 120,
    right: 15,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: '#4C9E40',
  },
  icon: { width: 20, height: 20 },
  portrait: { position: 'absolute', bottom: 0, alignSelf: 'center' },
})
