import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVSafeAreaView } from './KVSafeAreaView'
import { KVText } from './KVText'
import { testIdProps } from './testIdProps'

type Props = { message?: string; style?: StyleProp<ViewStyle>; bgc?: string }

/** Without a ground of its own it stands upon a dark picture. */
export function KVEmptyView({ message, style, bgc = COLORS.WHITE }: Props) {
  const t = useStrings()
  return (
    <KVSafeAreaView style={[styles.frame, style, { backgroundColor: bgc }]}>
      <KVText
        {...testIdProps('txtEmpty')}
        size="medium"
        numberOfLines={10}
        style={[styles.text, bgc === 'transparent' && styles.onPicture]}
      >
        {message || t.noRecord}
      </KVText>
    </KVSafeAreaView>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { paddingHorizontal: 30, textAlign: 'center', color: COLORS.GREY_DANK },
  onPicture: { color: COLORS.WHITE },
})
