import { StyleSheet, Text } from 'react-native'
import { COLORS } from '@/app/constants/colors'

type Props = { unread: number; testID: string }

/** The unread count at a tab icon's upper right. */
export const TabIconBadge = ({ unread, testID }: Props) => (
  <Text allowFontScaling={false} style={styles.badge} testID={testID}>
    {unread}
  </Text>
)

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    left: '50%',
    marginLeft: 5,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: '#E5322D',
    color: COLORS.WHITE,
    fontSize: 11,
    fontWeight: '600',
    lineHeight: 18,
    textAlign: 'center',
  },
})
