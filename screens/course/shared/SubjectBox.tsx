import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  name?: string
  code?: string
  color?: string
  /** A picture at either end. */
  before?: ReactNode
  after?: ReactNode
  /** Under the names, in white. */
  children?: ReactNode
}

/** What a page is about, on a coloured ground. */
export const SubjectBox = ({ name, code, color = COLORS.YELLOW, before, after, children }: Props) => (
  <View style={[styles.box, { backgroundColor: color }]}>
    {before}
    <View {...testIdProps('txtTitle')} style={styles.texts}>
      <KVText size="medium" numberOfLines={3} style={styles.white}>
        {name}
      </KVText>
      {!!code && <KVText style={styles.white}>{code}</KVText>}
      {children}
    </View>
    {after}
  </View>
)

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 15, margin: 10, padding: 15, borderRadius: 4 },
  texts: { flex: 1, gap: 8 },
  white: { color: COLORS.WHITE },
})
