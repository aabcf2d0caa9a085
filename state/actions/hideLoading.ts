import { actionTypes } from '../actionTypes'

/** Stops every spinner at once; a call in flight still lands. */
export const hideLoading = () => ({ type: actionTypes.HIDE_LOADING.REQUEST })
