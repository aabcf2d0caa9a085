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
    top: 10,
    left: '50%',
    marginLeft: 2,
    minWidth: 17,
    height: 17,
    paddingHorizontal: 3,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: 'red',
    color: COLORS.WHITE,
    fontSize: 12,
    fontWeight: '600',
    lineHeight: 17,
    textAlign: 'center',
  },
})
