import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { title: string; position: number; onRemove?: () => void; children: ReactNode }

/** One of several lessons or venues in the course form. */
export function CardFrame({ title, position, onRemove, children }: Props) {
  const t = useStrings()
  return (
    <View>
      <KVTitledBox titleHeader={title} child={<View style={styles.content}>{children}</View>} />
      {onRemove && (
        <KVTouchable
          {...testIdProps(`btnRemove_${position}`)}
          accessibilityLabel={`${t.remove} ${title}`}
          hitSlop={8}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon name="close" size={18} color={COLORS.GREY_COLOR_PROFILE} />
        </KVTouchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  remove: { position: 'absolute', top: 5, right: 10 },
})
