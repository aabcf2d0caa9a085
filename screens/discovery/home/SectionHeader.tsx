import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { icon: ImageSourcePropType; title: string; onMore: () => void }

/** Stands above a row of the home page and leads to its full list. */
export function SectionHeader({ icon, title, onMore }: Props) {
  const t = useStrings()
  return (
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <KVText role="heading" size="medium" numberOfLines={1} style={styles.title}>
        {title}
      </KVText>
      <KVTouchable {...testIdProps(`btnViewMore_${title}`)} hitSlop={8} style={styles.more} onPress={onMore}>
        <KVText style={styles.grey}>{t.viewMore}</KVText>
        <Icon name="forward" size={20} color={COLORS.GREY_DANK} />
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 10, paddingVertical: 8 },
  icon: { width: 35, height: 35 },
  title: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  more: { flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
  grey: { color: COLORS.GREY_DANK },
})
