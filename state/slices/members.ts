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
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

/** Accounts, profiles and settings. */
export const members = {
  getProfile: requestSlice(
    { profileStudent: '' as MemberProfile | '', profileTeacher: '' as MemberProfile | '' },
    { GET_PROFILE_STUDENT: 'profileStudent', GET_PROFILE_TEACHER: 'profileTeacher' },
    {
      persisted: true,
      signOut: { student: ['profileStudent'], teacher: ['profileTeacher'] },
      // Whoever signs in after a lost session may be somebody else.
      also: {
        [actionTypes.AUTH_STUDENT_CLEAR.CLEAR]: () => ({ profileStudent: '' as const }),
        [actionTypes.AUTH_TEACHER_CLEAR.CLEAR]: () => ({ profileTeacher: '' as const }),
      },
    },
  ),
  updateProfile: requestSlice(
    { result: '' as Reply | '' },
    { UPDATE_PROFILE: 'result' },
    { signOut: 'both', atFailure: 'emptied' },
  ),
  registerStudent: requestSlice({}, { AUTH_REGISTER_STUDENT: null }, { signOut: 'student' }),
  registerTeacher: requestSlice({}, { AUTH_REGISTER_TEACHER: null }, { signOut: 'teacher' }),
  checkUserExist: requestSlice(
    { resultCheckExist: '' as Reply | '' },
    { CHECK_USER_EXIST: 'resultCheckExist' },
    { signOut: 'both' },
  ),
  checkExistFacebookAccount: requestSlice(
    { result: '' as FacebookCheck | '' },
    { CHECK_EXIST_FACEBOOK_ACCOUNT: 'result' },
    { signOut: 'both', atRequest: 'emptied' },
  ),
  checkExistAppleAccount: requestSlice(
    { result: '' as AppleCheck | '' },
    { CHECK_EXIST_APPLE_ACCOUNT: 'result' },
    { signOut: 'both', atRequest: 'emptied' },
  ),
  updatePassword: requestSlice({ result: '' as Reply | '' }, { UPDATE_PASSWORD: 'result' }, { signOut: 'both' }),
  forgetPassword: requestSlice({ resutl: '' as unknown }, { FORGET_PASSWORD: 'resutl' }, { signOut: 'student' }),
  updateFavour: requestSlice({ result: '' as Reply | '' }, { UPDATE_FAVOUR: 'result' }, { signOut: 'student' }),
  getInterest: requestSlice({ interests: [] as MemberInterests | [] }, { GET_INTEREST: 'interests' }),
  getGender: requestSlice({ genders: [] as GenderOption[] }, { GET_GENDER: 'genders' }, { signOut: 'both' }),
  getLanguage: requestSlice({ languages: [] as AppLanguageOption[] }, { GET_LANGUAGE: 'languages' }),
  setDefaultLanguage: requestSlice({}, { SET_DEFAULT_LANGUAGE: null }, { signOut: 'both' }),
  getTermConditions: requestSlice(
    { TermCondition: [] as TermCondition[] },
    { GET_TERM_CONDITIONS: 'TermCondition' },
    { signOut: 'both' },
  ),
  getVersion: requestSlice({ result: '' as PublishedVersion | '' }, { GET_VERSION: 'result' }, { signOut: 'both' }),
  submitForm: requestSlice({}, { SUBMIT_FORM: null }, { signOut: 'student' }),
  setDeviceInfo: requestSlice({}, { SET_DEVICE_INFO: null }, { signOut: 'both' }),
}
