import { useCallback } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/state/slices'
import { releaseLesson } from '@/tasks/money'

/** For the pages on which a student pays: what to do when one is left without a payment. */
export function useReleaseLesson() {
  const store = useStore<RootState>()
  return useCallback(() => {
    const release = releaseLesson(store.getState())
    if (release) store.dispatch(release)
  }, [store])
}
