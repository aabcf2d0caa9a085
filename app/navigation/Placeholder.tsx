import { useRoute, type StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { useNavigation } from './useNavigation'

/** Stands for a screen that isn't built yet. */
export function Placeholder(_: StaticScreenProps<Record<string, unknown> | undefined>) {
  const { name } = useRoute()
  const navigation = useNavigation()
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
      <Text accessibilityRole="button" testID="placeholder-back" style={styles.back} onPress={navigation.goBack}>
        ‹
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
  name: { fontSize: 17, color: '#5F5F5F' },
  back: { position: 'absolute', top: 12, left: 16, fontSize: 40, color: '#A8A9AC' },
})
