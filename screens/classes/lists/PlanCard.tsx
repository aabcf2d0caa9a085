import { Image, StyleSheet, View } from 'react-native'
import type { CourseType, PurchasedPlanSlot } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_NORMAL_CLASS_CHECK, PRIVATE_COURSE_ORANGE } from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { format } from '@/app/constants/utils'
import { useLanguage, useStrings, type TextKey } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { draftOf } from '@/screens/shared/teaching/courseDrafts'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

/** How a group's lessons are sold: all together, one, or as many as a student likes. */
const lessons: Partial<Record<CourseType, TextKey>> = { '1': 'plan_all_lessons', '3': 'plan_single_lesson' }

type Props = { plan: PurchasedPlanSlot; onCreate: () => void }

export function PlanCard({ plan, onCreate }: Props) {
  const t = useStrings()
  const lang = useLanguage()
  const { dataCreateCourseFillDetail: drafts } = useSlice('saveValue')
  const draft = draftOf(drafts, plan.teacher_purchase_plan_transaction_id)
  const kind = isPrivate(plan)
    ? { picture: PRIVATE_COURSE_ORANGE, name: t.plan_private, color: COLORS.ORANGE }
    : { picture: IC_NORMAL_CLASS_CHECK, name: t.plan_group, color: COLORS.GREEN }
  return (
    <View style={styles.card}>
      <Image source={kind.picture} resizeMode="contain" style={styles.picture} />
      <KVText size="large" numberOfLines={5} style={[styles.kind, { color: kind.color }]}>
        {kind.name}
      </KVText>
      {!isPrivate(plan) && (
        <KVText style={styles.grey}>
          {format(t[lessons[plan.course_type_id] ?? 'plan_any_lessons'], plan.max_lession_can_open_each_class)}
        </KVText>
      )}
      <KVText size="medium" style={styles.text}>
        {draft?.[`course_title_${lang}`] || t.untitle}
      </KVText>
      <KVText style={styles.text}>
        {t.expiry_date}: {plan.expiry}
      </KVText>
      <KVTouchable accessibilityRole="link" style={styles.button} onPress={onCreate}>
        <KVText size="medium" style={styles.buttonText}>
          {t.createCourse}
        </KVText>
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: (WINDOW_WIDTH - 30) / 2,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    // The expiry date takes one line on ordinary phones, too.
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: 100, height: 100 },
  kind: { fontWeight: '800', textAlign: 'center' },
  grey: { color: COLORS.GREY_COLOR_PROFILE, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    marginTop: 'auto',
    padding: 10,
    borderRadius: 4,
    backgroundColor: COLORS.BLUE,
  },
  buttonText: { color: COLORS.WHITE, textAlign: 'center' },
})
