import { Image, StyleSheet, View } from 'react-native'
import type { TaughtLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_SWAP_HISTORY_PROFILE_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

const CANCELLED = '0'
const ACTIVE = '1'

/** One lesson of the class. One that takes place leads to its roster. */
export function TaughtLessonRow({ lesson, onOpen }: { lesson: TaughtLesson; onOpen: () => void }) {
  const t = useStrings()
  const { status, display_all, is_swap_class } = lesson
  const isCancelled = status === CANCELLED
  const isActive = status === ACTIVE
  return (
    <KVTouchable
      accessibilityRole="link"
      {...testIdProps('btnLesson')}
      disabled={!isActive}
      style={[styles.row, isCancelled && styles.cancelled]}
      onPress={onOpen}
    >
      <KVText style={[styles.text, isCancelled && styles.white]}>
        {display_all}
        {isCancelled && ` (${t.cancelled})`}
      </KVText>
      {is_swap_class && <Image source={IC_SWAP_HISTORY_PROFILE_TEACHER} style={styles.swapped} />}
      {isActive && (
        <View style={styles.open}>
          <Icon name="forward" size={24} color={COLORS.WHITE} />
        </View>
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingLeft: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLORS.GREY,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  cancelled: { backgroundColor: COLORS.GREY_DANK },
  text: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  white: { color: COLORS.WHITE },
  swapped: { width: 20, height: 20 },
  open: {
    width: 50,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.COLOR_SWAP,
  },
})
