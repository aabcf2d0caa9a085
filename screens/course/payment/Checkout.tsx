import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EnrolPaymentType } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { amountToPay } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { obstacleTo } from '@/screens/shared/coursePage/signUp'
import { TermsText } from '@/screens/shared/form/TermsText'
import { useTerms } from '@/screens/shared/form/useTerms'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { usePaymentOffer } from '@/screens/shared/payment/usePaymentOffer'
import { showAlert } from '@/state/alerts'
import { KVButton } from '@/ui/KVButton'
import { KVLoading } from '@/ui/KVLoading'
import { useReveal } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { useClock } from '@/ui/useClock'
import { AttendeeForm, missingOf } from './AttendeeForm'
import { CreditsBlock } from './CreditsBlock'
import { enrolmentOrder, emptyAttendee, type Attendee, type OrderedPlace } from './enrolmentOrder'
import { MethodGrid } from './MethodGrid'
import { useCredits } from './useCredits'
import { unlessGone } from './useNewestCourse'
import { usePayment } from './usePayment'
import { useTellTutor } from './useTellTutor'

const { PAYME, PAYPAL, STRIPE } = EnrolPaymentType
/** The server's list tells them apart by their places alone. */
const providers = [PAYME, PAYPAL, STRIPE]

type Props = {
  /** As the server has it now. */
  course: OrderedCourse
  /** Asks the server again. */
  needCourse: () => Promise<OrderedCourse | undefined>
  /** The class that stamps pay for. */
  stampClassId: string
  place: OrderedPlace
}

/** A signed-in student says whom the place is for, and pays. */
export function Checkout({ course, needCourse, stampClassId, place }: Props) {
  const t = useStrings()
  const navigation = useNavigation()
  const terms = useTerms('enrolment')
  const { approve_method = '', is_redeem: isForStamps } = course

  const [attendee, setAttendee] = useState<Attendee>()
  const [method, setMethod] = useState<number>()
  const [check, isChecking] = useWaiting()
  const wish = { ...place, isForOther: !!attendee }
  const obstacle = useClock(now => obstacleTo(course, now, wish))
  const asksForMoney = !isForStamps && !obstacle
  const purse = useCredits(course, async () => unlessGone(await needCourse(), wish))
  const [credits, revealCredits] = useReveal()
  const offer = usePaymentOffer()
  const payment = usePayment(approve_method, attendee)
  useTellTutor(place)

  const payWithMoney = async () => {
    const { areSpent, amount, due } = purse.credits
    if (areSpent && !amount) return revealCredits() // its box says so
    if (amountToPay(course) === undefined) return showAlert(t.errorProcessing)
    const takesMoney = await offer.takesMoneyNow()
    if (takesMoney === undefined) return
    if (!takesMoney) return navigation.navigate(SCREENS.PaymentStudentSuccess)

    const lacksMethod = due > 0 && method === undefined
    // While nobody knows how many credits there are, none may be needed.
    if (lacksMethod && purse.balance !== undefined) return offer.askForMethod()
    if (!(await purse.areRight())) return
    if (lacksMethod) return offer.askForMethod()

    const order = enrolmentOrder(place, attendee ?? emptyAttendee, purse.credits)
    if (due === 0) return payment.pay(order, 'credits')
    const provider = providers[method ?? -1] ?? PAYPAL
    if (provider !== STRIPE) return payment.pay(order, provider)
    const public_key = offer.methods[method ?? -1]?.public_key
    if (!public_key) return showAlert(t.service_not_available)
    const params = { createPaymentEnrolClassRequest: { ...order, public_key }, approve_method, course }
    navigation.navigate(SCREENS.CardFormScreen, { params })
  }
  const signUp = () => {
    const missing = attendee && missingOf(attendee)
    if (missing) return showAlert(t[missing])
    if (isForStamps) {
      const { first_name_related: fist_name_related, ...others } = attendee ?? emptyAttendee
      const { class_lession_id } = place
      return payment.payByStamps({ course_class_id: stampClassId, class_lession_id, fist_name_related, ...others })
    }
    void check(payWithMoney())
  }

  return (
    <>
      <SectionHeading text={t.student_information_register_course_student} />
      <AttendeeForm attendee={attendee} onChange={setAttendee} />
      {asksForMoney && <CreditsBlock ref={credits} {...purse} />}
      {asksForMoney && purse.credits.due > 0 && offer.takesMoney && (
        <MethodGrid methods={offer.methods} chosen={method} onChoose={setMethod} />
      )}
      <View style={styles.consent}>
        {!!t.enrolmentTerms && <KVText>{t.enrolmentTerms}</KVText>}
        <TermsText terms={terms} sentence={t.agreeToEnrol} style={styles.sentence} linkStyle={styles.link} />
        <KVButton
          {...testIdProps('btnSignUpNow')}
          isStudent
          boldText
          text={t[obstacle ?? 'signUpNow']}
          customColorButton={obstacle && COLORS.GREY_DANK}
          disabled={!!obstacle}
          onPress={signUp}
        />
      </View>
      {/* Nobody is kept here while the published version is asked for. */}
      <KVLoading loading={payment.isPaying || offer.areMethodsComing || isChecking} />
    </>
  )
}

const styles = StyleSheet.create({
  consent: { gap: 10, marginHorizontal: -10, padding: 10, backgroundColor: COLORS.GREY },
  sentence: { color: COLORS.GREY_COLOR_PROFILE },
  link: { textDecorationLine: 'underline' },
})
