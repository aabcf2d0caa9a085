import type { StaticScreenProps } from '@react-navigation/native'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Tutor } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { tutorName } from '@/app/rules/tutorName'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Portrait } from '@/screens/shared/Portrait'
import { getCourseWithSection } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { StarRating } from '@/ui/StarRating'
import { roleOfTutor, tutorRows, type TutorRowNumber } from '../shared/tutors'

type Params = {
  course_section_id: string
  course_section_label?: string
  teacher_section_label?: string
  tutor_type: TutorRowNumber
}

const TutorLine = memo(function TutorLine({ tutor, kind }: { tutor: Tutor; kind: (typeof tutorRows)[TutorRowNumber] }) {
  const stars = kind.showsStars && tutor.teacher_review?.teacher_review_total_stars
  return (
    <KVTouchable accessibilityRole="link" style={styles.row} onPress={() => kind.open(tutor)}>
      {tutor.Member && <Portrait path={kind.picture(tutor)} size={60} />}
      <View style={styles.texts}>
        <KVText style={styles.name}>{tutorName(roleOfTutor(tutor))}</KVText>
        {!!stars && <StarRating star={roundHalf(stars)} size={20} />}
      </View>
    </KVTouchable>
  )
})

/** All star tutors, or all new ones. */
export function ViewMoreTutorScreen({ route }: StaticScreenProps<{ params: Params }>) {
  const { tutor_type, course_section_id, course_section_label = '', teacher_section_label = '' } = route.params.params
  const kind = tutorRows[tutor_type]
  const t = useStrings()
  const tutors = useAnswer(getCourseWithSection, {
    course_section_id,
    course_section_label,
    teacher_section_label,
  })
  return (
    <ScreenFrame title={t[kind.title]}>
      <RefreshingList
        testID="lstCourse"
        from={tutors}
        data={tutors.answer?.filter(entry => !('course_id' in entry))}
        row={tutor => <TutorLine tutor={tutor} kind={kind} />}
        contentContainerStyle={styles.list}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 82,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.ORANGE,
    backgroundColor: COLORS.WHITE,
  },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 15, fontWeight: '600', color: COLORS.GREY_COLOR_PROFILE },
})
