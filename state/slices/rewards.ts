import type { Reply } from '@/api/endpoint'
import type {
  FreeClass,
  FreeGift,
  FreeGiftDetail,
  GiftRedemption,
  PastGiftRedemption,
  PublicResume,
  ResumeDetail,
  ResumeOption,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

/** What stamps buy, and the tutors' CVs. */
export const rewards = {
  getFreeGiftList: requestSlice(
    { result: '' as FreeGift[] | '' },
    { GET_FREE_GIFT_LIST: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeGiftDetail: requestSlice(
    { result: '' as FreeGiftDetail | '' },
    { GET_FREE_GIFT_DETAIL: 'result' },
    {
      signOut: 'teacher',
      also: { [actionTypes.GET_FREE_GIFT_DETAIL.CLEAR]: () => ({ loading: false, result: '' as const }) },
    },
  ),
  getFreeGiftRedeem: requestSlice(
    { result: '' as GiftRedemption | '' },
    { GET_FREE_GIFT_REDEEM: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeGiftListHistory: requestSlice(
    { result: '' as PastGiftRedemption[] | '' },
    { GET_FREE_GIFT_LIST_HISTORY: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeClassListHistory: requestSlice(
    { result: [] as FreeClass[] },
    { GET_FREE_CLASS_LIST_HISTORY: 'result' },
    { signOut: 'teacher' },
  ),
  exChangeStamp: requestSlice({ result: '' as Reply | '' }, { EXCHANGE_STAMP: 'result' }, { signOut: 'student' }),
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
