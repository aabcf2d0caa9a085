import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { Image, StyleSheet } from 'react-native'
import { IC_PAYME } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { useBackPress } from '@/app/navigation/useBackPress'
import { useNavigation } from '@/app/navigation/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { openWallet } from '@/screens/shared/payment/openWallet'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { getPaymeStatus, underWay } from '@/tasks'
import { PulsingDots } from './PulsingDots'
import { useBegunPayment } from './useBegunPayment'
import { useOutcomePages } from './useOutcomePages'
import { useReleaseLesson } from './useReleaseLesson'

const PATIENCE = 60_000

type Props = StaticScreenProps<{ params: { links: string; payment_receipt?: string } }>

/** The student pays in the wallet app, whose link brings the outcome. If none comes, the server is asked for it. */
export function WalletWaitScreen({ route }: Props) {
  const { links, payment_receipt = '' } = route.params.params
  const t = useStrings()
  const role = useRole()
  const navigation = useNavigation()
  const releaseLesson = useReleaseLesson()
  const { showPaid, showFailed } = useOutcomePages()
  const begun = useBegunPayment()

  const [check] = useRequest(getPaymeStatus, {
    success: showPaid,
    failure(cause) {
      const message = underWay(cause)
      if (!message) releaseLesson(begun)
      showFailed(message)
    },
  })
  const begin = useEffectEvent(() => {
    void openWallet(links)
    // Also for a page that was closed: the server then asks the wallet's maker.
    setTimeout(() => check({ payment_receipt }), PATIENCE)
  })
  useEffect(() => begin(), [])

  const leave = (go: () => void) => {
    releaseLesson(begun)
    go()
  }
  useBackPress(() => leave(navigation.goBack))
  return (
    <OutcomePage
      title={t.transactions_in_progress}
      icon={
        <>
          <Image source={IC_PAYME} resizeMode="contain" style={styles.logo} />
          <PulsingDots />
        </>
      }
      texts={[]}
      onClose={() => leave(() => navigation.navigate(role.tabBar))}
    />
  )
}

const styles = StyleSheet.create({ logo: { width: 150, height: 150 } })
