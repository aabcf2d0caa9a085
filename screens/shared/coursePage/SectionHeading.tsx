import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { KVSectionTitle } from '@/ui/KVSectionTitle'

type Props = {
  text: string
  /** Puts a question mark beside it. */
  onQuestion?: () => void
}

export function SectionHeading({ text, onQuestion }: Props) {
  const { isStudent } = useRole()
  return (
    <KVSectionTitle
      isStudent={isStudent}
      text={text}
      textColor={isStudent ? COLORS.ORANGE : COLORS.BLUE_DARK}
      bodyColor={COLORS.WHITE}
      bodyStyle={styles.tab}
      styleContainer={styles.heading}
      isShowIconQuestion={!!onQuestion}
      onPressQuestion={onQuestion}
    />
  )
}

const styles = StyleSheet.create({
  // What it heads stands nearer than what came before.
  heading: { marginTop: 8 },
  tab: { minWidth: 150, borderTopLeftRadius: 50, borderBottomRightRadius: 50 },
})
