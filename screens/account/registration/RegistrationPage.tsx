import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ConsentLine } from '@/screens/shared/form/ConsentLine'
import { FormRefusal } from '@/screens/shared/form/FormRefusal'
import { useTerms } from '@/screens/shared/form/useTerms'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRole } from '@/state/roles'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  form: ComponentProps<typeof FormRefusal>['form'] & { submit: () => void }
  consent: ComponentProps<typeof ConsentLine>['consent']
  button: string
  loading: boolean
  /** The fields. */
  children: ReactNode
}

/** The form of a new account, with the consent below it and a way to the sign-in for those who have one. */
export function RegistrationPage({ form, consent, button, loading, children }: Props) {
  const t = useStrings()
  const role = useRole()
  const navigation = useNavigation()
  const terms = useTerms('registration')
  return (
    <ScreenFrame title={t.register} loading={loading} scroll contentStyle={styles.page}>
      <SectionHeading text={t.personalInformation} />
      {children}
      <ConsentLine
        consent={consent}
        terms={terms}
        sentence={t.agreeToRegister}
        error={t.please_accept_terms_and_privacy_policy}
        testID="chkAgree"
      />
      <View style={styles.end}>
        <FormRefusal form={form} centred />
        <KVButton
          {...testIdProps('btnRegister')}
          boldText
          text={button}
          customColorButton={role.button}
          onPress={form.submit}
        />
      </View>
      <KVTouchable {...testIdProps('hasAccount')} style={styles.link} onPress={() => navigation.push(role.signIn)}>
        <KVText style={[styles.linkText, { color: role.accent }]}>{t.haveAAccount}</KVText>
      </KVTouchable>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 10, paddingBottom: 20 },
  end: { gap: 5 },
  link: { alignSelf: 'center', paddingVertical: 10 },
  linkText: { fontWeight: 'bold', textAlign: 'center' },
})
