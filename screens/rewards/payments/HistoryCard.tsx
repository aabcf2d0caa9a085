import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { momentText } from '@/app/rules/moments'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  index: number
  title: string
  code: string
  moment?: string
  /** How it was paid. */
  method?: string
  /** What was paid or given back. */
  amounts: readonly string[]
}

/** One payment or refund: what for, when, and how much. */
export const HistoryCard = ({ index, title, code, moment, method, amounts }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.left}>
        <KVText size="medium" {...testIdProps(`txtTitle${index}`)}>
          {title}
        </KVText>
        <KVText style={styles.code}>{code}</KVText>
      </View>
      <View style={styles.right}>
        <Grey id={`txtDate${index}`}>{momentText(moment, 'DD/MM/YYYY')}</Grey>
        <Grey id={`txtTime${index}`}>{momentText(moment, 'HH:mm')}</Grey>
      </View>
    </View>
    <View style={styles.row}>
      {!!method && (
        <KVText size="medium" style={styles.left}>
          {method}
        </KVText>
      )}
      <View style={styles.amounts}>
        {amounts.map(amount => (
          <KVText key={amount} {...testIdProps(`txtPrice${index}`)}>
            {amount}
          </KVText>
        ))}
      </View>
    </View>
  </View>
)

const Grey = ({ id, children }: { id: string; children: ReactNode }) => (
  <KVText style={styles.grey} {...testIdProps(id)}>
    {children}
  </KVText>
)

const styles = StyleSheet.create({
  card: { gap: 4, padding: 10, backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 10 },
  left: { flex: 6, gap: 4 },
  right: { flex: 4, alignItems: 'flex-end', alignSelf: 'flex-start', gap: 4 },
  amounts: { flexGrow: 1, alignItems: 'flex-end', gap: 4 },
  code: { fontWeight: '500' },
  grey: { color: COLORS.GREY_DANK },
})
