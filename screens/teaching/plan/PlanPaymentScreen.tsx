import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import type { CourseType, Numeric, PaymentMethodOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { LINE_SHADOW_CREATE_COURSE_UP } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { TermsText } from '@/screens/shared/form/TermsText'
import { useTerms } from '@/screens/shared/form/useTerms'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { openWallet } from '@/screens/shared/payment/openWallet'
import { usePaymentOffer } from '@/screens/shared/payment/usePaymentOffer'
import { showAlert } from '@/state/alerts'
import { savePaymentTemp } from '@/state/slices/local'
import { useRequest } from '@/state/useRequest'
import { createPaymentPurchasePlan } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVStepIndicator } from '@/ui/KVStepIndicator'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { PlansToUse } from '../PlansToUse'
import { ProviderGrid } from './ProviderGrid'

const { PAYME, PAYPAL } = PaymentMethodId
type Opening = {
  paramsPayment: { course_type_id: CourseType; table_price_regular_course_id?: Numeric; amount: Numeric }
}

/** A tutor pays for a listing plan. */
export function PlanPaymentScreen({ route }: StaticScreenProps<Opening>) {
  const { paramsPayment: plan } = route.params
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const terms = useTerms('courseCreation')
  const offer = usePaymentOffer()
  const [method, setMethod] = useState<PaymentMethodOption>()

  const provider = method?.id === PAYME ? PAYME : PAYPAL
  const [order, ordering] = useRequest(createPaymentPurchasePlan, {
    success(ordered) {
      if (!navigation.isFocused()) return
      if (provider !== PAYME) return navigation.push(SCREENS.PaymentPaypal)
      dispatch(savePaymentTemp({ plan: ordered }))
      void openWallet(ordered.links)
    },
    failure: showAlert,
  })
  const pay = async () => {
    const takesMoney = await offer.takesMoneyNow()
    if (takesMoney === undefined) return
    if (!takesMoney) return navigation.navigate(SCREENS.CreateCourseTeacherSuccess, { params: plan })
    if (!method) return offer.askForMethod()
    const { course_type_id, table_price_regular_course_id = '' } = plan
    order({ course_type_id, table_price_regular_course_id }, { typePayment: provider })
  }

  const bar = (
    <>
      <Image source={LINE_SHADOW_CREATE_COURSE_UP} resizeMode="stretch" style={styles.shadow} />
      <View style={styles.bar}>
        <KVText size="x-large" style={styles.half}>
          $ {plan.amount}
        </KVText>
        <View style={styles.half}>
          <KVButton
            {...testIdProps('btnPay')}
            text={t.pay}
            customColorButton={COLORS.BLUE}
            onPress={() => void pay()}
          />
        </View>
      </View>
    </>
  )
  return (
    <ScreenFrame
      title={t.createACourse}
      loading={offer.isAsking || ordering}
      scroll
      contentStyle={styles.page}
      footer={bar}
    >
      <KVStepIndicator labels={[t.createCourse, t.payment, t.course_detail_progress]} currentPosition={1} />
      <PlansToUse />
      <SectionHeading text={t.payment_method_create_course} />
      <ProviderGrid methods={offer.methods} chosen={method} onChoose={setMethod} />
      {(offer.methods.length > 0 || !offer.isAsking) && (
        <>
          <KVTouchable {...testIdProps('btnBackPreviousStep')} style={styles.back} onPress={navigation.goBack}>
            <Icon name="previous" size={25} color={COLORS.BLUE} />
            <KVText style={styles.blue}>{t.backToPreviousStep}</KVText>
          </KVTouchable>
          <View>
            {!!t.planTerms && <KVText style={styles.grey}>{t.planTerms}</KVText>}
            <TermsText terms={terms} sentence={t.agreeToPay} linkStyle={styles.link} />
          </View>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 10 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  blue: { color: COLORS.BLUE },
  grey: { color: COLORS.GREY_COLOR_PROFILE },
  link: { color: COLORS.COLOR_TEXT_PRIVACY_POLICY },
  shadow: { width: '100%', height: 10 },
  bar: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: COLORS.WHITE },
  half: { flex: 1, color: COLORS.BLUE },
})
