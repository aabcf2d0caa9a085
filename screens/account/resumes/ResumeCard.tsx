import { StyleSheet, View } from 'react-native'
import type { Resume } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { checkNull, trimmed } from '@/app/constants/utils'
import { useLanguage, useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ShareLabel } from './ShareLabel'

type Props = {
  resume: Resume
  /** In words. */
  gender?: string
  position: number
  onPress: () => void
  onShare: () => void
}

export function ResumeCard({ resume, gender, position, onPress, onShare }: Props) {
  const t = useStrings()
  const isEnglish = useLanguage() === ENG
  const { name, teacher_name, teacher_experience } = resume
  const tutor = [!checkNull(teacher_name) && `${t.name}: ${teacher_name}`, gender && `(${gender})`].filter(Boolean)
  const experience = teacher_experience?.at(0)
  const year = trimmed(experience?.year)
  const years = year && [year, t.years_of_teaching].join(isEnglish ? ' ' : '')
  return (
    <View>
      <KVTouchable
        accessibilityRole="link"
        {...testIdProps(`btnDetailCV${position}`)}
        onPress={onPress}
        style={styles.card}
      >
        <View style={styles.title}>
          <KVText {...testIdProps(`txtContentCV${position}`)} size="medium" style={styles.name}>
            {name}
          </KVText>
          <Icon name="forward" size={18} color={COLORS.GREY_DANK} />
        </View>
        {tutor.length > 0 && <KVText style={styles.grey}>{tutor.join(' ')}</KVText>}
        {experience && (
          <KVText numberOfLines={10} style={styles.grey}>
            {t.teachingExperience}: {[years, trimmed(experience.description)].filter(Boolean).join(' | ')}
          </KVText>
        )}
      </KVTouchable>
      <View style={styles.share}>
        <ShareLabel testID={`btnShareCV${position}`} onPress={onShare} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 12,
    // The share control stands there, a button of its own.
    paddingBottom: 36,
    borderWidth: 1,
    borderColor: COLORS.BLUE,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, color: COLORS.BLUE },
  grey: { color: COLORS.GREY_COLOR_PROFILE },
  share: { position: 'absolute', right: 12, bottom: 12 },
})
