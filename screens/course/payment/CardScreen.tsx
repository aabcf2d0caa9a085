import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { Image, StyleSheet } from 'react-native'
import type { EnrolmentOrder } from '@/api/records'
import { EnrolPaymentType } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_STRIPE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { card } from '@/app/platform/card'
import type { CardResult } from '@/app/platform/card/types'
import { amountToPay } from '@/app/rules/course'
import { useNavigation } from '@/app/stack/useNavigation'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { createPaymentEnrolClass } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { unlessGone, useCourseQuestion } from './useNewestCourse'
import { useOutcomePages } from './useOutcomePages'

type Order = EnrolmentOrder & { public_key: string }
type Opening = { createPaymentEnrolClassRequest: Order; approve_method: string; course: OrderedCourse }
type Props = StaticScreenProps<{ params: Opening }>

/** Takes a card and pays an enrolment with it. */
export function CardScreen({ route }: Props) {
  const { createPaymentEnrolClassRequest: order, approve_method, course } = route.params.params
  const t = useStrings()
  const navigation = useNavigation()
  const { showPaid } = useOutcomePages()
  const askCourse = useCourseQuestion(course)
  const wish = { ...order, isForOther: !!order.first_name_related }
  const [check, isChecking] = useWaiting()
  /** From the opened form to the server's answer: a second press mustn't bring a second card. */
  const isBusy = useRef(false)
  const hasLeft = useRef(false)

  const [pay, isPaying] = useRequest(createPaymentEnrolClass, {
    success: showPaid,
    failure(cause) {
      isBusy.current = false
      showAlert(cause)
    },
  })
  const charge = async (taken: CardResult) => {
    // The student may have been looking for the card for a while.
    const newest = unlessGone(await check(askCourse()), wish)
    if (newest && amountToPay(newest) === amountToPay(course)) {
      const { id: paymentMethodId = '', tokenId = '', type = 'card' } = taken
      const request = { ...order, ...taken, tokenId, paymentMethodId, type }
      return pay(request, { typePayment: EnrolPaymentType.STRIPE, isUseWallet: false, approve_method })
    }
    isBusy.current = false
    if (!newest) return
    showAlert(t.price_changed)
    navigation.goBack()
  }
  const takeCard = async () => {
    if (isBusy.current || !unlessGone(course, wish)) return
    isBusy.current = true
    const taken = await card.open(order.public_key).catch(() => undefined)
    isBusy.current = !hasLeft.current && !!(taken?.id || taken?.tokenId)
    if (taken && isBusy.current) await charge(taken)
  }
  const begin = useEffectEvent(takeCard)
  useEffect(() => {
    hasLeft.current = false
    void begin()
    return () => void (hasLeft.current = true)
  }, [])

  return (
    <ScreenFrame title="Stripe" loading={isChecking || isPaying} style={styles.page}>
      <KVText size="large" style={styles.text}>
        {t.onlick_start_to_payment}
      </KVText>
      <KVTouchable testID="btnCard" accessibilityLabel={t.pay} onPress={() => void takeCard()}>
        <Image source={IC_STRIPE} resizeMode="contain" style={styles.picture} />
      </KVTouchable>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { color: COLORS.ORANGE, textAlign: 'center' },
  picture: { width: 286, height: 165 },
})
