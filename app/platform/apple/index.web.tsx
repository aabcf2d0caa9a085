import { Pressable, StyleSheet, Text } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Icon } from '../icon'
import { askPhone, hasPhone } from '../phoneHelper'
import type { Apple, AppleButtonProps } from './types'

export const apple: Apple = {
  available: async () => hasPhone && askPhone<boolean>('apple', 'available'),
  request: () => askPhone('apple', 'request'),
  state: user => askPhone('apple', 'state', user),
}

export function AppleButton({ outlined, onPress, style }: AppleButtonProps) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, outlined && styles.outlined, style]}>
      <Icon name="apple" size={18} color={COLORS.BLACK} />
      <Text style={styles.label}>
        {document.documentElement.lang === 'en' ? 'Sign in with Apple' : '以 Apple 登入'}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  outlined: { borderWidth: 1, borderColor: COLORS.BLACK },
  label: { fontSize: 17, fontWeight: '500', color: COLORS.BLACK },
})
