import type { EnrolPaymentReply, PlanTransaction, SavedSearch, SearchCriteria } from '@/api/records'
import type { LanguageCode } from '@/app/constants/codes'
import { currentLanguage, switchStrings } from '@/app/i18n'
import { actionTypes } from '../actionTypes'
import type { Role } from '../roles'
import { localSlice } from '../slice'
import { initialSearch, sortAndFilter } from './search'

const I18N_SET_LANGUAGE = 'I18N_SET_LANGUAGE'
/** The texts change before the action is made, so all that runs after it reads the new language. */
export function setLanguage(lang: string) {
  switchStrings(lang)
  return { type: I18N_SET_LANGUAGE, lang: currentLanguage() }
}

/** The push token, or the phone's own id where there is none; every request carries it. */
export const getTokenFirebase = (token: string) => ({ type: actionTypes.GET_TOKEN_FIREBASE.SUCCESS, token })
export const clickFirstRunApp = () => ({ type: actionTypes.CLICK_FIRST_RUN_APP.SUCCESS })

/** How many lessons the course being created has. */
export const numberLesson = (lots: number) => ({ type: actionTypes.NUMBER_LESSON.SUCCESS, lots })

/** An unfinished course form, as its screen has left it. */
export type CourseDraft = { course_title_zho?: string; course_title_eng?: string }
/** One record for each plan, its only key the plan's id. */
export type SavedCourseForm = Record<string, CourseDraft>
export const saveCreateCourseFillDetail = (data: SavedCourseForm[]) => ({
  type: actionTypes.SAVE_CREATE_COURSE_FILL_DETAIL.SUCCESS,
  data,
})

export const saveValueSearch = (data: SavedSearch) => ({ type: actionTypes.SAVE_VALUE_SEARCH.SUCCESS, data })
export const initSaveValueSearch = () => ({ type: actionTypes.SAVE_VALUE_SEARCH.REQUEST })
export const resetSortFilterSearch = () => ({ type: actionTypes.SAVE_VALUE_SEARCH.RESET_SORT_FILTER_SEARCH })

export const favourSearchType = { SAVE_SORT: '1', SAVE_FILTER: '2', SAVE_ADVANCE_SEARCH: '3' } as const
type FavourSearchType = (typeof favourSearchType)[keyof typeof favourSearchType]
/** Saves how the favourites are sorted, or filtered; the other choice stays. */
export const saveValueFavour = (data: SearchCriteria, searchType: FavourSearchType) => ({
  type: actionTypes.SAVE_VALUE_FAVOUR.SUCCESS,
  data,
  searchType,
})
export const initSaveValueFavour = () => ({ type: actionTypes.SAVE_VALUE_FAVOUR.REQUEST })

/** A searched word: 1 a district, street or building, 2 a course. `hash` tells entries apart. */
export type KeywordHistoryEntry = { key: 1 | 2; value: string; hash: string }
export const saveKeywordSearchHistory = (response: KeywordHistoryEntry[]) => ({
  type: actionTypes.SAVE_KEYWORD_SEARCH_HISTORY.SUCCESS,
  response,
})

export type PrivatePayment = { id: string; status: string; course_class_id: string }
export const savePrevsPaymentPrivate = (response: PrivatePayment) => ({
  type: actionTypes.SAVE_PREVS_PAYMENT_PRIVATE.SUCCESS,
  response,
})
/** What the wallet app was asked to pay for last on each side, as the server has taken the order. */
export type WalletPayments = { enrolment?: EnrolPaymentReply; plan?: PlanTransaction }
export const savePaymentTemp = (info: WalletPayments) => ({ type: actionTypes.SAVE_PAYMENT_TEMP.SUCCESS, info })

const nothingSaved = { request: '', type: '' } as const
const anyFavourite = { sort: '' as SearchCriteria | '', filter: '' as SearchCriteria | '' }

/** What the app keeps for itself, without a server call. */
export const local = {
  i18n: localSlice(
    { lang: currentLanguage() },
    { [I18N_SET_LANGUAGE]: ({ lang }: { lang: LanguageCode }) => ({ lang }) },
    { owner: 'phone', persisted: true },
  ),
  clickFirstRunApp: localSlice(
    { isRunFirstApp: false },
    { [actionTypes.CLICK_FIRST_RUN_APP.SUCCESS]: () => ({ isRunFirstApp: true }) },
    { owner: 'phone', persisted: true },
  ),
  getTokenFirebase: localSlice(
    { token: '' },
    { [actionTypes.GET_TOKEN_FIREBASE.SUCCESS]: ({ token }: { token: string }) => ({ token }) },
    { owner: 'phone', persisted: true },
  ),
  savePaymentTemp: {
    ...localSlice(
      { info: {} as WalletPayments },
      {
        [actionTypes.SAVE_PAYMENT_TEMP.SUCCESS]: (
          { info }: ReturnType<typeof savePaymentTemp>,
          before: { info: WalletPayments },
        ) => ({ info: { ...before.info, ...info } }),
      },
      // The app may be closed while the wallet is open.
      { owner: 'both', persisted: true },
    ),
    /** The other side's payment goes on. */
    without: ({ info: { enrolment, plan } }: { info: WalletPayments }, role: Role['name']) => ({
      info: role === 'student' ? { plan } : { enrolment },
    }),
  },
  numberLesson: localSlice(
    { lots: 0 },
    { [actionTypes.NUMBER_LESSON.SUCCESS]: ({ lots }: { lots: number }) => ({ lots }) },
    { owner: 'teacher' },
  ),
  saveValue: localSlice(
    { dataCreateCourseFillDetail: [] as SavedCourseForm[] },
    {
      [actionTypes.SAVE_CREATE_COURSE_FILL_DETAIL.SUCCESS]: ({ data }: { data: SavedCourseForm[] }) => ({
        dataCreateCourseFillDetail: data,
      }),
    },
    { persisted: true, owner: 'teacher', outlivesSession: true },
  ),
  saveValueSearch: localSlice(
    { request: initialSearch as SavedSearch | '', type: '' as SavedSearch['type'] },
    {
      [actionTypes.SAVE_VALUE_SEARCH.REQUEST]: () => nothingSaved,
      [actionTypes.SAVE_VALUE_SEARCH.SUCCESS]: ({ data }: { data: SavedSearch }) => ({
        request: data,
        type: data.type,
      }),
      [actionTypes.SAVE_VALUE_SEARCH.RESET_SORT_FILTER_SEARCH]: () => ({ request: sortAndFilter }),
    },
    { owner: 'student', outlivesSession: true },
  ),
  saveValueFavour: localSlice(
    anyFavourite,
    {
      [actionTypes.SAVE_VALUE_FAVOUR.REQUEST]: () => anyFavourite,
      [actionTypes.SAVE_VALUE_FAVOUR.SUCCESS]: ({ data, searchType }: ReturnType<typeof saveValueFavour>) => ({
        ...(searchType === favourSearchType.SAVE_SORT && { sort: data }),
        ...(searchType === favourSearchType.SAVE_FILTER && { filter: data }),
      }),
    },
    { owner: 'student', outlivesSession: true },
  ),
  savePrevsPaymentPrivate: localSlice(
    { id: '', status: '', course_class_id: '' },
    {
      [actionTypes.SAVE_PREVS_PAYMENT_PRIVATE.SUCCESS]: ({ response }: { response: PrivatePayment }) => response,
    },
    { persisted: true, owner: 'student' },
  ),
  saveLastSyncCalendar: localSlice(
    { lastSyncCalendar: [] as unknown },
    {
      [actionTypes.SAVE_LAST_SYNC_CALENDAR.SUCCESS]: ({ response }: { response: unknown }) => ({
        lastSyncCalendar: response,
      }),
    },
    { persisted: true, owner: 'both' },
  ),
  saveKeywordSearchHistory: localSlice(
    { keywords: [] as KeywordHistoryEntry[] },
    {
      [actionTypes.SAVE_KEYWORD_SEARCH_HISTORY.SUCCESS]: ({ response }: { response: KeywordHistoryEntry[] }) => ({
        keywords: response,
      }),
    },
    { persisted: true, owner: 'student', outlivesSession: true },
  ),
}
