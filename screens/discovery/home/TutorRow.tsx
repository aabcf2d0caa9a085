import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { tutorName } from '@/app/rules/tutorName'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { Portrait } from '@/screens/shared/Portrait'
import { useSlice } from '@/state/useSlice'
import { CardRow } from '@/ui/CardRow'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { roleOfTutor, tutorRows, type TutorRowNumber } from '../shared/tutors'
import { SectionHeader } from './SectionHeader'

const SHOWN = 6
const CARD = 130

/** The first tutors of a kind; the header leads to all of them. */
export const TutorRow = memo(function TutorRow({ kind }: { kind: TutorRowNumber }) {
  const t = useStrings()
  const { teachers } = useSlice('getHomePage')
  const { icon, title, label, picture, open } = tutorRows[kind]
  const tutors = teachers[label]
  if (!tutors?.length) return null
  const openAll = () =>
    NavigationService.navigate(SCREENS.ViewMoreTutorStudent, {
      params: { course_section_id: '-1', teacher_section_label: label, tutor_type: kind },
    })
  return (
    <View style={styles.block}>
      <SectionHeader icon={icon} title={t[title]} onMore={openAll} />
      <CardRow
        items={tutors.slice(0, SHOWN)}
        width={CARD}
        gap={10}
        edge={10}
        card={tutor => (
          <KVTouchable style={styles.card} onPress={() => open(tutor)}>
            <Portrait path={picture(tutor)} size={100} />
            <KVText numberOfLines={1} style={styles.name}>
              {tutorName(roleOfTutor(tutor))}
            </KVText>
          </KVTouchable>
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  block: { marginBottom: 8, paddingBottom: 10, backgroundColor: COLORS.WHITE },
  card: {
    width: CARD,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.ORANGE,
    backgroundColor: COLORS.WHITE,
  },
  name: { fontSize: 15, fontWeight: '600', color: COLORS.GREY_COLOR_PROFILE },
})
