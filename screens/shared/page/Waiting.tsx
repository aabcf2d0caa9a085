import { ActivityIndicator, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'

/** Turns in the place of what the server is asked for. */
export const Waiting = () => <ActivityIndicator size="large" color={COLORS.GREY_DANK} style={styles.place} />

const styles = StyleSheet.create({ place: { flex: 1 } })
