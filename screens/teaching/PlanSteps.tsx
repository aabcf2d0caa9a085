import type { PlanTransaction } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { KVStepIndicator } from '@/ui/KVStepIndicator'

/** How far a course with a listing plan has come: all that is left is to describe it. */
export function PlanSteps({ plan }: { plan: PlanTransaction | '' }) {
  const t = useStrings()
  const isPaid = plan && plan.payment_receipt
  const steps = isPaid ? [t.createCourse, t.payment, t.course_detail_progress] : [t.information, t.post_a_course]
  return <KVStepIndicator labels={steps} currentPosition={steps.length - 1} />
}
