import { StyleSheet, View } from 'react-native'
import type { FreeGift } from '@/api/records'
import { IMAGE_4_3 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { plainText } from '@/app/rules/plainText'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

export type GiftCellProps = {
  gift: FreeGift['Freegift'] | undefined
  images: FreeGift['FreegiftImage'] | undefined
  button: { text: string; color: string; onPress?: () => void }
}

/** One gift, and what can be done about it; without `onPress` the button only says why nothing can. */
export const GiftCell = ({ gift, images, button }: GiftCellProps) => (
  <View style={styles.cell}>
    <CoursePicture images={images} type={IMAGE_4_3} style={styles.picture} />
    <View style={styles.words}>
      <KVText size="small" style={styles.text}>
        {gift?.gift_name}
      </KVText>
      <KVText size="xx-small" style={[styles.text, styles.grey]}>
        {plainText(gift?.description)}
      </KVText>
    </View>
    <KVTouchable
      accessibilityRole="link"
      accessibilityLabel={`${button.text}: ${gift?.gift_name ?? ''}`}
      disabled={!button.onPress}
      style={[styles.button, { backgroundColor: button.color }]}
      onPress={button.onPress}
    >
      <KVText numberOfLines={1} style={styles.white}>
        {button.text}
      </KVText>
    </KVTouchable>
  </View>
)

const styles = StyleSheet.create({
  cell: {
    width: (WINDOW_WIDTH - 40) / 2,
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
    boxShadow: `0px 1px 5px ${COLORS.YELLOW}`,
  },
  picture: { height: 70 },
  words: { minHeight: 55, gap: 3 },
  text: { textAlign: 'center' },
  grey: { color: COLORS.GREY_DANK },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: WINDOW_WIDTH / 4,
    height: 30,
    paddingHorizontal: 10,
    borderRadius: 5,
  },
  white: { color: COLORS.WHITE },
})
