import { apiClient } from '@/api/client'
import type { CourseTypeOption, RegionOption } from '@/api/records'
import { IMAGE_4_3 } from '@/app/constants/codes'
import { actionTypes, DISTRICT } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'
import { inThrees, optionRows, unselected } from './rows'

/** The server's categories for three uses: tiles, a select field, and interests to tick. */
export const getCourseCategoryHome = requestFamily('reads', 'GET_COURSE_CATEGORY_HOME', apiClient.getCourseCategory, {
  isSteady: true,
  shape: inThrees,
})
export const getCourseCategoryCreateCourse = requestFamily(
  'reads',
  'GET_COURSE_CATEGORY_CREATE_COURSE',
  apiClient.getCourseCategory,
  { isSteady: true, shape: rows => optionRows(rows, { value: 'id', label: 'name' }) },
)
export const getCourseCategoryRegisterStudent = requestFamily(
  'reads',
  'GET_COURSE_CATEGORY_REGISTER_STUDENT',
  apiClient.getCourseCategory,
  { isSteady: true, shape: rows => unselected(rows.filter(({ name }) => name)), unanswered: 'errorProcessing' },
)

/** Regions come with their districts, of which the first stands for the whole region. */
export const withDistricts = { slug_type: DISTRICT } as const
export const getListRegion = requestFamily('reads', 'GET_LIST_REGION', apiClient.getListRegion, {
  isSteady: true,
  shape: (regions): RegionOption[] =>
    optionRows(regions, { value: 'id', label: 'name' }).map(region => ({
      ...region,
      child: optionRows(region.child ?? [], { value: 'id', label: 'name', mark: 'isClick' }).map(district => ({
        ...district,
        disabled: false,
      })),
    })),
})

export const getListCourseType = requestFamily('reads', 'GET_LIST_COURSE_TYPE', apiClient.getListCourseType, {
  isSteady: true,
  // The app has its own names for them, so none needs the server's.
  shape: (rows): CourseTypeOption[] => rows.map(row => ({ ...row, value: row.id, label: row.name, isClick: false })),
})
export const getListLanguage = requestFamily('reads', 'GET_LIST_LANGUAGE', apiClient.getListLanguage, {
  isSteady: true,
  shape: rows => optionRows(rows, { value: 'id', label: 'name', mark: 'isSelect' }),
})
export const getLanguage = requestFamily('reads', 'GET_LANGUAGE', apiClient.getLanguage, {
  isSteady: true,
  shape: rows => optionRows(rows, { value: 'alias', label: 'name', mark: 'isSelect' }),
})

/** These lists come in a record. A reply without the record has no options; one without the list in it is a failure. */
const choice = { value: 'id', label: 'value', mark: 'isSelect' } as const
export const getListApproveMethod = requestFamily('reads', 'GET_LIST_APPROVE_METHOD', apiClient.getListApproveMethod, {
  isSteady: true,
  shape: found => optionRows(found ? found.ApproveMethod : [], choice),
})
export const getListIsRedeem = requestFamily('reads', 'GET_LIST_IS_REDEEM', apiClient.getListIsRedeem, {
  isSteady: true,
  shape: found => optionRows(found ? found.IsRedeem : [], choice),
})
export const getIsSwapClass = requestFamily('reads', 'GET_IS_SWAP_CLASS', apiClient.getIsSwapClass, {
  isSteady: true,
  shape: found =>
    optionRows(found ? found.IsSwapClass : [], choice).map(({ value, ...option }) => ({
      ...option,
      key: value,
      value: String(value),
    })),
})
export const getGender = requestFamily('reads', 'GET_GENDER', apiClient.getGender, {
  isSteady: true,
  shape: found => optionRows(found ? found.Gender : [], choice),
})

export const getAgeGroupDetail = requestFamily('reads', 'GET_AGE_GROUP_DETAIL', apiClient.getAgeGroupDetail, {
  isSteady: true,
  shape: groups => groups.filter(({ label }) => label),
})
/** One picture slot of the course form for each type. */
export const getListImageType = requestFamily('reads', 'GET_LIST_IMAGE_TYPE', apiClient.getListImageType, {
  isSteady: true,
  shape: types =>
    types.map(type => ({
      ...type,
      aspectRatioConfig: type.id === IMAGE_4_3 ? '4_3' : '16_9',
      error: '',
      data: '',
    })),
})

/** A reason has its texts in a list, of which the first counts. */
const reasonRows = <Row extends object>(rows: Row[], text: (row: Row) => { id?: string; name?: string }) =>
  rows.map(row => ({ ...row, value: text(row).id || (-1 as const), label: text(row).name || '' }))

export const getCourseReasons = requestFamily('reads', 'GET_COURSE_REASONS', apiClient.getCourseReasons, {
  isSteady: true,
  shape: reasons =>
    reasonRows(reasons, ({ CourseReasonLanguage: texts }) => ({
      id: texts?.[0]?.reason_id,
      name: texts?.[0]?.name,
    })),
})
export const getCourseRejectRegistrationReasons = requestFamily(
  'reads',
  'GET_COURSE_REJECT_REGISTRATION_REASONS',
  apiClient.getCourseRejectRegistrationReasons,
  {
    isSteady: true,
    shape: reasons =>
      reasonRows(reasons, ({ CourseRejectRegistrationReasonLanguage: texts }) => ({
        id: texts?.[0]?.course_reject_registration_reason_id,
        name: texts?.[0]?.name,
      })),
  },
)

/** What listing a course of one type costs, by the number of lessons. */
export const getCourseTypeAndPriceById = requestFamily(
  'reads',
  'GET_COURSE_TYPE_AND_PRICE_BY_ID',
  apiClient.getCourseTypeAndPriceById,
  {
    isSteady: true,
    shape: (prices, { request: { course_type_id } }) =>
      prices && {
        ...prices,
        table_price: optionRows(prices.table_price ?? [], { value: 'id', label: 'no_of_lession' }),
        ...(prices.table_price?.length && { course_type_id }),
      },
  },
)
export const clearCourseTypeAndPriceById = () => ({ type: actionTypes.GET_COURSE_TYPE_AND_PRICE_BY_ID.CLEAR })
