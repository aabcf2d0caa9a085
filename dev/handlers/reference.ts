import {
  ageGroups,
  approvalChoices,
  courseLanguages,
  courseTypes,
  declineReasons,
  genders,
  imageTypes,
  PLAN_DAYS,
  planPrices,
  redeemChoices,
  reportReasons,
  swapChoices,
} from '../market/catalogue'
import type { Text } from '../market/types'
import type { Context, Handlers } from './handler'

/** A list row in the request's language. */
const named = <Row extends { name: Text }>({ name, ...row }: Row, { say }: Context) => ({ ...row, name: say(name) })
const choices = (rows: { id: number; name: Text }[], { say }: Context) =>
  rows.map(({ id, name }) => ({ id, value: say(name) }))

export const reference: Handlers = {
  getListLanguage: (_, context) => courseLanguages.map(row => named(row, context)),
  getListImageType: (_, context) => imageTypes.map(row => named(row, context)),
  getListCourseType: (_, { say }) =>
    courseTypes.map(({ id, name, location }) => ({ id, name: say(name), course_location: location })),
  getAgeGroupDetail: (_, { say }) => ageGroups.map(({ value, label }) => ({ value, label: say(label) })),

  getGender: (_, context) => ({ Gender: choices(genders, context) }),
  getListApproveMethod: (_, context) => ({ ApproveMethod: choices(approvalChoices, context) }),
  getListIsRedeem: (_, context) => ({ IsRedeem: choices(redeemChoices, context) }),
  getIsSwapClass: (_, context) => ({ IsSwapClass: choices(swapChoices, context) }),

  getCourseReasons: (_, { say }) =>
    reportReasons.map(({ id, name }) => ({ CourseReasonLanguage: [{ reason_id: id, name: say(name) }] })),
  getCourseRejectRegistrationReasons: (_, { say }) =>
    declineReasons.map(({ id, name }) => ({
      CourseRejectRegistrationReasonLanguage: [{ course_reject_registration_reason_id: id, name: say(name) }],
    })),

  getCourseTypeAndPriceById: ({ course_type_id: type }, { say }) => ({
    table_price: planPrices
      .filter(({ courseType }) => courseType === type)
      .map(({ id, maxLessons, price }) => ({ id, no_of_lession: String(maxLessons), total: price })),
    course_location: courseTypes.find(({ id }) => id === type)?.location ?? 1,
    enrolment: say({ eng: 'Unlimited', zho: '不限' }),
    expiry_date: PLAN_DAYS,
  }),
  getFlowIntroduceCourse: () => courseTypes.map(({ id }) => ({ id })),
  getFlowIntroduceMarks: () => [],
}
