import { KVEmptyView } from '@/ui/KVEmptyView'
import { ScreenFrame } from './ScreenFrame'
import type { Answered } from './useAnswer'

type Props = { title: string; from: Pick<Answered<unknown>, 'cause' | 'loading' | 'reload'> }

/** Stands for a page until its answer has come. When that couldn't be had it says why, and pulling it asks again. */
export const WaitingPage = ({ title, from: { cause, loading, reload } }: Props) => (
  <ScreenFrame title={title} loading={loading} scroll reload={reload}>
    {!!cause && <KVEmptyView message={cause} />}
  </ScreenFrame>
)
