import { StyleSheet } from 'react-native'
import { ConsentLine, useConsent } from './ConsentLine'
import { useTerms } from './useTerms'

/** What a tutor agrees to before money is paid out. `areGiven` asks for the first that is missing. */
export function useConsents() {
  const asked = [useConsent(), useConsent(), useConsent()]
  return {
    areGiven: () => asked.every(({ isGiven }) => isGiven()),
    consents: asked.map(({ consent }) => consent),
  }
}

type Props = Pick<ReturnType<typeof useConsents>, 'consents'> & {
  /** One for each consent; `error` asks for it. */
  lines: readonly { sentence: string; error: string; testID: string }[]
}

export function Consents({ consents, lines }: Props) {
  const terms = useTerms('verification')
  return lines.map((line, position) => (
    <ConsentLine
      key={line.testID}
      {...line}
      consent={consents[position]}
      terms={terms}
      linkStyle={styles.link}
      shape="circle"
    />
  ))
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
