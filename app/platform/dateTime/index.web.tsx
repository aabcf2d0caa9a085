import { DateDialog } from './DateDialog'
import { inSteps } from './inSteps'
import { TimeDialog } from './TimeDialog'
import type { StepProps } from './types'

export type * from './types'

export const DateTimeDialog = inSteps((props: StepProps) =>
  props.mode === 'date' ? <DateDialog {...props} /> : <TimeDialog {...props} />,
)
