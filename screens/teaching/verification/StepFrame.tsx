import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { PlanSteps } from '../PlanSteps'

type Props = { title: string; heading: string; loading: boolean; above?: ReactNode; children: ReactNode }

/** A step between a listing plan and the form of its course. */
export function StepFrame({ title, heading, loading, above, children }: Props) {
  const { type } = useRole()
  const navigation = useNavigation()
  const { paymentPurchasePlanResponse: plan } = useSlice('createPaymentPurchasePlan')

  // What led here from a new plan is over.
  const leave = () => (plan && plan.isFromPuchasePlan ? navigation.goBack() : resetTask('CreateCourse', type))
  useBackPress(leave)
  return (
    <ScreenFrame title={title} back={leave} loading={loading} scroll contentStyle={styles.page}>
      <PlanSteps plan={plan} />
      {above}
      <KVText size="x-large" style={styles.heading}>
        {heading}
      </KVText>
      {children}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingVertical: 10 },
  heading: { textAlign: 'center', color: COLORS.BLUE },
})
