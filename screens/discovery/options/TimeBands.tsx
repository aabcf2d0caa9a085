import { CheckRows } from './CheckRows'

export type TimeBand = { start_time: string; end_time: string }

const bands: { label: string; value: TimeBand }[] = [
  { label: '9am - 1pm', value: { start_time: '9:00', end_time: '13:00' } },
  { label: '1pm - 7pm', value: { start_time: '13:00', end_time: '19:00' } },
  { label: '7pm - 11pm', value: { start_time: '19:00', end_time: '23:00' } },
]

type Props = { title?: string; chosen: TimeBand[]; onChange: (chosen: TimeBand[]) => void }

/** When a lesson may start. */
export const TimeBands = (props: Props) => (
  <CheckRows {...props} options={bands} testID={position => `advanceClassTime${position}`} />
)
