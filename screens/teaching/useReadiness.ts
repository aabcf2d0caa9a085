import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { checkExistPaymentMethod, getListResumes } from '@/tasks/money'

/** What a tutor has brought that every listed course needs: proof of identity, a payout account, CVs. */
export function useReadiness() {
  const { type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const { idTeacher } = useSlice('auth')
  const { result: account, loading: isChecking } = useSlice('checkExistPaymentMethod')
  const { resumes, loading: isListing } = useSlice('getListResumes')

  const reload = () => {
    dispatch(checkExistPaymentMethod(base(type), type))
    dispatch(getListResumes(base(type), type))
  }
  const load = useEffectEvent(reload)
  useEffect(() => {
    if (idTeacher) load()
  }, [idTeacher])
  return { account, resumes, loading: isChecking || isListing, reload }
}
