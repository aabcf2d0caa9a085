import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { useStore } from 'react-redux'
import { IC_PAYME } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useInFront, useReturn } from '@/screens/shared/page/useInFront'
import { openWallet } from '@/screens/shared/payment/openWallet'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { savePaymentTemp } from '@/state/slices/local'
import { useQuestion } from '@/state/useQuestion'
import { getPaymeStatus, underWay } from '@/tasks'
import { PulsingDots } from './PulsingDots'
import { useOutcomePages } from './useOutcomePages'

const PATIENCE = 60_000

/** Opened by the wallet's own link, which may speak of a success, the page only waits for the server's word. */
type Props = StaticScreenProps<{ params?: { hasReturned?: boolean; isSuccess?: boolean } } | undefined>

/** The student pays in the wallet app, whose link brings the outcome. If none comes, the server is asked for it. */
export function WalletWaitScreen({ route }: Props) {
  const { hasReturned = false, isSuccess = false } = route.params?.params ?? {}
  /** Without the wallet's own word it may still be paid there, and nobody frees its lesson. */
  const hasFailed = hasReturned && !isSuccess
  const t = useStrings()
  const role = useRole()
  const { dispatch, getState } = useStore<RootState>()
  const navigation = useNavigation()
  const { showPaid, showFailed } = useOutcomePages()
  const current = () => getState().savePaymentTemp.info.enrolment
  const [begun] = useState(current)
  /** The student may be about to pay, or has just paid, which reaches the server a moment later. */
  const isEarly = useRef(true)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const isInFront = useInFront()

  const askServer = useQuestion(getPaymeStatus, cause => {
    if (!underWay(cause) && !isEarly.current && isInFront()) showFailed(hasFailed ? begun : undefined)
  })
  async function ask() {
    const isPaid = await askServer({ payment_receipt: begun?.payment_receipt ?? '' })
    if (!isPaid) return
    // Another one may have been begun since.
    if (current()?.payment_receipt === begun?.payment_receipt) dispatch(savePaymentTemp({ enrolment: undefined }))
    showPaid()
  }
  function askInTime() {
    isEarly.current = !hasFailed
    clearInterval(timer.current)
    timer.current = setInterval(() => {
      isEarly.current = false
      void ask()
    }, PATIENCE)
  }
  // The wallet's link isn't the only way back. However long the student was there, the payment may be a moment old.
  useReturn(() => {
    void ask()
    askInTime()
  })

  const begin = useEffectEvent(() => {
    if (hasReturned) void ask()
    else void openWallet(begun?.links)
    askInTime()
    return () => {
      clearInterval(timer.current)
      // Only this question makes the server find out how the payment has ended.
      setTimeout(ask, PATIENCE)
    }
  })
  useEffect(() => begin(), [])

  const leave = (go: () => void) => {
    // What the wallet calls a success may be paid, so nobody goes back to the form.
    if (isSuccess) navigation.forget(SCREENS.RegisterCourseStudent)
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
