import type { PublicResume, ResumeDetail, ResumeOption } from '@/api/records'
import { requestSlice } from '../slice'

/** The tutors' CVs. */
export const resumes = {
  getListResumes: requestSlice(
    { resumes: [] as ResumeOption[] },
    { GET_LIST_RESUMES: 'resumes' },
    { owner: 'teacher' },
  ),
  getResumeDetail: requestSlice(
    { resumeDetail: '' as ResumeDetail | '' },
    { GET_RESUME_DETAIL: 'resumeDetail' },
    { owner: 'both', atRequest: 'emptied' },
  ),
  getResumeForShare: requestSlice(
    { resumeForShareDetail: '' as PublicResume | '' },
    { GET_RESUME_FOR_SHARE: 'resumeForShareDetail' },
    { owner: 'phone', atRequest: 'emptied' },
  ),
  addAndEditCv: requestSlice({}, { ADD_AND_EDIT_CV: null }, { owner: 'teacher' }),
  updateCv: requestSlice({}, { UPDATE_CV: null }, { owner: 'teacher' }),
}
