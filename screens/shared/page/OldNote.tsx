import { ActivityIndicator, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { Outdated } from '@/app/platform/Touchable'
import { lookAgain } from '@/state/request'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import type { From } from './useAnswer'

/** Stands above what is old and couldn't be had anew. A press asks again, as a pull does, for all that the page shows. */
export function OldNote({ from }: { from?: From<unknown> }) {
  const dispatch = useDispatch()
  if (!from?.isOld || !from.cause) return null
  const askAgain = () => {
    dispatch(lookAgain())
    from.reload()
  }
  return (
    // It stands among what waits, and never does.
    <Outdated value={false}>
      <KVTouchable testID="btnAskAgain" style={styles.note} onPress={askAgain}>
        <KVText numberOfLines={3} style={styles.text}>
          {from.cause}
        </KVText>
        {from.loading ? (
          <ActivityIndicator size="small" color={COLORS.GREY_COLOR_PROFILE} />
        ) : (
          <Icon name="rotate" size={18} color={COLORS.GREY_COLOR_PROFILE} />
        )}
      </KVTouchable>
    </Outdated>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 44,
    padding: 10,
    backgroundColor: COLORS.GREY,
  },
  text: { flexShrink: 1, textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
})
