/** Result codes of a reply. The last three are found in an error reply's `code` instead. */
export const API_SUCCESS = 200
export const API_SUCCESS_AND_SHOW_MESSSAGE = 100
export const API_LOST_SESSION = 201
export const API_SUCCESS_BUT_ALREADY_ACCOUNT = 666
export const API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT = 667
export const API_SUCCESS_AND_NOT_EXIST_APPLE_ACCOUNT = 667
export const API_SUCCESS_BUT_NOT_DATA = 777
export const API_LOST_SCREEN = 888
export const API_BAD_REQUEST_ERROR = 400
export const API_CONTROLLER_NOT_FOUND = 404
export const API_SERVER_ERROR = 500

/** Markers in the links by which the wallet app reports a payment's outcome, in the order in which they are looked for. */
export const APP_LINK_CREATE_COURSE_FAIL = 'create_course_fail'
export const APP_LINK_CREATE_COURSE_SUCCESS = 'create_course_success'
export const APP_LINK_REGISTER_CLASS_FAIL = 'register_class_fail'
export const APP_LINK_REGISTER_CLASS_SUCCESS = 'register_class_success'

export type PaymentReturn =
  'create_course_fail' | 'create_course_success' | 'register_class_fail' | 'register_class_success'
export const paymentReturnPaths: Record<PaymentReturn, string> = {
  [APP_LINK_CREATE_COURSE_FAIL]: 'api/payment/payments/payme_create_course_fail.json',
  [APP_LINK_CREATE_COURSE_SUCCESS]: 'api/payment/payments/payme_create_course_success.json',
  [APP_LINK_REGISTER_CLASS_FAIL]: 'api/payment/payments/payme_wallet_register_class_fail.json',
  [APP_LINK_REGISTER_CLASS_SUCCESS]: 'api/payment/payments/payme_wallet_register_class_success.json',
}

/** The status under which a started private-course payment is remembered. */
export const PROGRESSING = 'PROGRESSING'
