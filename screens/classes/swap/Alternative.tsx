import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVTouchable } from '@/ui/KVTouchable'

type Props = { name: string; isChosen: boolean; onChoose: () => void; testID: string; children: ReactNode }

/** One of several ways to choose. It is greyed, and a touch goes over to it, while another one is taken. */
export const Alternative = ({ name, isChosen, onChoose, testID, children }: Props) => (
  <View>
    {children}
    {!isChosen && <KVTouchable accessibilityLabel={name} testID={testID} style={styles.cover} onPress={onChoose} />}
  </View>
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.GREY, opacity: 0.7 },
})
