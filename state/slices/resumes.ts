import type { PublicResume, ResumeDetail, ResumeOption } from '@/api/records'
import { requestSlice } from '../slice'

/** The tutors' CVs. */
export const resumes = {
  getListResumes: requestSlice({ resumes: [] as ResumeOption[] }, { GET_LIST_RESUMES: 'resumes' }),
  getResumeDetail: requestSlice(
    { resumeDetail: '' as ResumeDetail | '' },
    { GET_RESUME_DETAIL: 'resumeDetail' },
    { atRequest: 'emptied' },
  ),
  getResumeForShare: requestSlice(
    { resumeForShareDetail: '' as PublicResume | '' },
    { GET_RESUME_FOR_SHARE: 'resumeForShareDetail' },
    { atRequest: 'emptied' },
  ),
  addAndEditCv: requestSlice({}, { ADD_AND_EDIT_CV: null }, { signOut: 'teacher' }),
  updateCv: requestSlice({}, { UPDATE_CV: null }, { signOut: 'teacher' }),
}
