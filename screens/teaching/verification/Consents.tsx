import { useStrings } from '@/app/i18n'
import { ConsentLine, useConsent } from '@/screens/shared/form/ConsentLine'
import { useTerms } from '@/screens/shared/form/useTerms'

/** What a tutor agrees to before money is paid out. `areGiven` asks for the first that is missing. */
export function useConsents() {
  const asked = [useConsent(), useConsent(), useConsent()]
  return {
    areGiven: () => asked.every(({ isGiven }) => isGiven()),
    consents: asked.map(({ consent }) => consent),
  }
}

export function Consents({ consents }: Pick<ReturnType<typeof useConsents>, 'consents'>) {
  const t = useStrings()
  const terms = useTerms('registration')
  return [
    { sentence: t.agreeToTerms, error: t.please_check_terms_and_conditions, testID: 'checkOne' },
    { sentence: t.agreeToPrivacy, error: t.please_check_private_policy, testID: 'chkTwo' },
    { sentence: t.noted_register_teacher, error: t.please_check_terms_and_conditions, testID: 'chkThree' },
  ].map((line, position) => (
    <ConsentLine key={line.testID} {...line} consent={consents[position]} terms={terms} shape="circle" />
  ))
}
