import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'

type Props = { facts: { title: string; value?: string | number }[] }

/** Titles and values in boxes, two to a row. */
export const CourseFacts = ({ facts }: Props) => (
  <View style={styles.facts}>
    {facts.map(({ title, value }) => (
      <View key={title} style={styles.fact}>
        <View style={styles.title}>
          <KVText style={styles.text}>{title}</KVText>
        </View>
        <View style={styles.value}>
          <KVText style={[styles.text, styles.ink]}>{value}</KVText>
        </View>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 10 },
  fact: {
    flexBasis: '45%',
    flexGrow: 1,
    flexDirection: 'row',
    minHeight: 35,
    borderWidth: 1,
    borderColor: COLORS.GREY,
  },
  title: { flex: 1, justifyContent: 'center', padding: 2, backgroundColor: COLORS.YELLOW_DARK },
  value: { flex: 1, justifyContent: 'center', padding: 2 },
  text: { fontSize: 12, textAlign: 'center' },
  ink: { color: COLORS.ORANGE },
})
