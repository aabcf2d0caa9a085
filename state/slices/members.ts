import type { Reply } from '@/api/endpoint'
import type {
  AppleCheck,
  AppLanguageOption,
  FacebookCheck,
  GenderOption,
  MemberInterests,
  MemberProfile,
  PublishedVersion,
  TermCondition,
} from '@/api/records'
import { requestSlice } from '../slice'

/** Accounts, profiles and settings. */
export const members = {
  getProfile: requestSlice(
    { profileStudent: '' as MemberProfile | '', profileTeacher: '' as MemberProfile | '' },
    { GET_PROFILE_STUDENT: 'profileStudent', GET_PROFILE_TEACHER: 'profileTeacher' },
    {
      persisted: true,
      owner: { student: ['profileStudent'], teacher: ['profileTeacher'] },
    },
  ),
  updateProfile: requestSlice(
    { result: '' as Reply | '' },
    { UPDATE_PROFILE: 'result' },
    { owner: 'both', atFailure: 'emptied' },
  ),
  registerStudent: requestSlice({}, { AUTH_REGISTER_STUDENT: null }, { owner: 'student' }),
  registerTeacher: requestSlice({}, { AUTH_REGISTER_TEACHER: null }, { owner: 'teacher' }),
  checkUserExist: requestSlice(
    { resultCheckExist: '' as Reply | '' },
    { CHECK_USER_EXIST: 'resultCheckExist' },
    { owner: 'both' },
  ),
  checkExistFacebookAccount: requestSlice(
    { result: '' as FacebookCheck | '' },
    { CHECK_EXIST_FACEBOOK_ACCOUNT: 'result' },
    { owner: 'both', atRequest: 'emptied' },
  ),
  checkExistAppleAccount: requestSlice(
    { result: '' as AppleCheck | '' },
    { CHECK_EXIST_APPLE_ACCOUNT: 'result' },
    { owner: 'both', atRequest: 'emptied' },
  ),
  updatePassword: requestSlice({ result: '' as Reply | '' }, { UPDATE_PASSWORD: 'result' }, { owner: 'both' }),
  forgetPassword: requestSlice({ resutl: '' as unknown }, { FORGET_PASSWORD: 'resutl' }, { owner: 'phone' }),
  updateFavour: requestSlice({ result: '' as Reply | '' }, { UPDATE_FAVOUR: 'result' }, { owner: 'student' }),
  getInterest: requestSlice(
    { interests: [] as MemberInterests | [] },
    { GET_INTEREST: 'interests' },
    { owner: 'student' },
  ),
  getGender: requestSlice({ genders: [] as GenderOption[] }, { GET_GENDER: 'genders' }, { owner: 'phone' }),
  getLanguage: requestSlice(
    { languages: [] as AppLanguageOption[] },
    { GET_LANGUAGE: 'languages' },
    { owner: 'phone' },
  ),
  setDefaultLanguage: requestSlice({}, { SET_DEFAULT_LANGUAGE: null }, { owner: 'phone' }),
  getTermConditions: requestSlice(
    { TermCondition: [] as TermCondition[] },
    { GET_TERM_CONDITIONS: 'TermCondition' },
    { owner: 'phone' },
  ),
  getVersion: requestSlice({ result: '' as PublishedVersion | '' }, { GET_VERSION: 'result' }, { owner: 'phone' }),
  submitForm: requestSlice({}, { SUBMIT_FORM: null }, { owner: 'student' }),
  setDeviceInfo: requestSlice({}, { SET_DEVICE_INFO: null }, { owner: 'phone' }),
}
