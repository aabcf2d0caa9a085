import type { Outcome } from '@/state/request'
import { alertError } from '@/state/alerts'
import { onEvery } from '@/state/tasks'

/**
 * For operations whose failure no screen shows. After a lost session there is nothing to tell: the user is on the way
 * to the sign-in screen.
 */
export const tellFailures = ({ types }: { types: { FAILURE: string } }) =>
  onEvery(types.FAILURE, ({ response }: Outcome<string>) => {
    if (response) alertError(response)
  })
