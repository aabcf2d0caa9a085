import { useSlice } from '@/state/useSlice'
import { checkExistPaymentMethod, getListResumes } from '@/tasks'
import { useAnswer } from '../page/useAnswer'

/**
 * What a tutor has brought that every listed course needs: proof of identity, a payout account, CVs. `quiet` where only a
 * press needs them.
 */
export function useReadiness(quiet = true) {
  const { idTeacher } = useSlice('auth')
  const account = useAnswer(checkExistPaymentMethod, idTeacher && {}, { quiet })
  const resumes = useAnswer(getListResumes, idTeacher && {}, { quiet })
  return {
    loading: account.loading || resumes.loading,
    account,
    resumes,
    /** For a press that leads on by them: both, or nothing when one couldn't be had, which the user has been told. */
    async need() {
      const [brought, written] = await Promise.all([account.need(), resumes.need()])
      return brought && written && ([brought, written] as const)
    },
  }
}
