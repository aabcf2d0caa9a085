import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { KVText } from '@/ui/KVText'

export type ResumeBlock = { title: string; rows?: { left?: string; text: string }[] }

/** The parts of a CV, each under its title. One without rows isn't drawn, one whose rows are an empty list is. */
export function ResumeBlocks({ blocks }: { blocks: readonly ResumeBlock[] }) {
  const { accent } = useRole()
  return (
    <View style={styles.body}>
      {blocks.map(
        ({ title, rows }, place) =>
          rows && (
            <View key={place} style={styles.block}>
              {!!title && (
                <View style={[styles.title, { borderColor: accent }]}>
                  <KVText size="medium" style={{ color: accent }}>
                    {title}
                  </KVText>
                </View>
              )}
              {rows.map(({ left, text }, position) => (
                <View key={position} style={styles.row}>
                  {left !== undefined && <KVText style={[styles.grey, styles.left]}>{left}</KVText>}
                  <KVText numberOfLines={100} style={[styles.grey, styles.text]}>
                    {text}
                  </KVText>
                </View>
              ))}
            </View>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  body: { gap: 15, padding: 10 },
  block: { gap: 6 },
  title: { paddingBottom: 4, borderBottomWidth: 2 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  grey: { color: COLORS.GREY_DANK },
  left: { width: '28%' },
  text: { flex: 1 },
})
