import { useEffect, useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { apple, AppleButton } from '@/app/platform/apple'
import { facebook } from '@/app/platform/facebook'
import type { Role } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVLoading } from '@/ui/KVLoading'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { useSocialSignIn, type SignInOperation, type SignInOutcome } from './useSocialSignIn'

type Link = { text: string; onPress: () => void }
type Props = {
  role: Role
  /** The registration, and another way on. */
  links: [Link, Link]
  textStyle?: StyleProp<TextStyle>
  /** Called when the sign-in with Facebook or Apple begins. */
  onBegin?: () => void
  /** An enrolment's own sign-in, which stays on its screen. A new Apple account never takes it. */
  operation?: SignInOperation
  outcome: SignInOutcome
}

/** Under a sign-in form: two links, and the sign-in with Facebook or Apple. */
export function SocialSignInBlock({ role, links: [register, other], textStyle, onBegin, operation, outcome }: Props) {
  const t = useStrings()
  const { isUnderWay, withFacebook, withApple } = useSocialSignIn(role, outcome, operation)
  const [hasApple, setHasApple] = useState(false)

  useEffect(() => {
    // Each press is to ask the user anew.
    facebook.logOut().catch(() => {})
    apple.available().then(setHasApple, () => {})
  }, [])

  const begin = (signInWith: () => Promise<void>) => () => {
    onBegin?.()
    void signInWith()
  }
  const link = ({ text, onPress }: Link, testID?: string) => (
    <KVTouchable {...testIdProps(testID)} onPress={onPress} style={styles.link}>
      <KVText size="medium" style={[styles.linkText, textStyle]}>
        {text}
      </KVText>
    </KVTouchable>
  )
  return (
    <View style={styles.block}>
      <View style={styles.links}>
        {link(register, 'btEmailRegister')}
        {link(other)}
      </View>
      <KVButton
        {...testIdProps('btFacebookRegister')}
        customColorButton="#4267b2"
        onPress={begin(withFacebook)}
        child={
          <View style={styles.facebook}>
            <Icon name="facebook" size={24} color={COLORS.WHITE} />
            <KVText size="medium" style={styles.linkText}>
              {t.login_with_facebook}
            </KVText>
          </View>
        }
      />
      {hasApple && <AppleButton outlined={!!operation} onPress={begin(withApple)} style={styles.apple} />}
      <KVLoading loading={isUnderWay} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  links: { flexDirection: 'row', justifyContent: 'space-between', gap: 20 },
  link: { flexShrink: 1, paddingVertical: 10 },
  linkText: { color: COLORS.WHITE },
  facebook: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  apple: { width: '100%', height: 50 },
})
