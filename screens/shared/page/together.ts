import type { From } from './useAnswer'

/** Several answers that a page waits for as one. */
export const together = (...answers: Omit<From<unknown>, 'answer'>[]) => ({
  cause: answers.find(({ cause }) => cause)?.cause ?? '',
  loading: answers.some(({ loading }) => loading),
  reload: () => answers.forEach(({ reload }) => reload()),
})
