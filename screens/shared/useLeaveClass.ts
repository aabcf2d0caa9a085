import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import { alertError, showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { studentCancelClass } from '@/tasks'

/** A student gives a place in a class back. */
export const useLeaveClass = () =>
  useRequest(studentCancelClass, {
    success({ status, message = '' }) {
      // The server may have something to add, such as a refund that takes a while.
      if (status === API_SUCCESS_AND_SHOW_MESSSAGE) alertError(message)
    },
    failure: showAlert,
  })
