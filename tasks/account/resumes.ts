import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'
import { unselected } from '../shared/rows'

export const getListResumes = requestFamily('reads', 'GET_LIST_RESUMES', apiClient.getListResumes, {
  shape: unselected,
})
export const getResumeDetail = requestFamily('reads', 'GET_RESUME_DETAIL', apiClient.getResumeDetail)
export const addAndEditCv = requestFamily('acts', 'ADD_AND_EDIT_CV', apiClient.updateCv, {
  shape: wholeReply,
  unanswered: ({ request }) => (request.resume_id ? 'save_unanswered' : 'resume_unanswered'),
})
/** A CV as everybody can read it, signed in or not. */
export const getResumeForShare = requestFamily('reads', 'GET_RESUME_FOR_SHARE', apiClient.getResumeForShare)
