import { useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { keyboard } from '@/app/platform/keyboard'
import { KVTouchable } from '@/ui/KVTouchable'

type Props = { name: string; isChosen: boolean; onChoose: () => void; testID: string; children: ReactNode }

/** One of several ways to choose. It is greyed, and a touch goes over to it, while another one is taken. */
export function Alternative({ name, isChosen, onChoose, testID, children }: Props) {
  const place = useRef<View>(null)
  const choose = () => {
    onChoose()
    if (place.current) keyboard.goOnIn(place.current)
  }
  return (
    <View ref={place}>
      <View {...(!isChosen && keyboard.covered)}>{children}</View>
      {!isChosen && <KVTouchable accessibilityLabel={name} testID={testID} style={styles.cover} onPress={choose} />}
    </View>
  )
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.GREY, opacity: 0.7 },
})
