import { put } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { TYPE_STUDENT } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import type { Fact } from '@/state/facts'
import { requestFamily, wholeReply, type Outcome } from '@/state/request'
import type { Task } from '@/state/tasks'
import { getHomePage } from './catalogue'

export const getFavourCourse = requestFamily('reads', 'GET_FAVOUR_COURSE', apiClient.getFavourCourse)
/**
 * Turns the course's mark over on the server, whatever the phone shows. Every press counts, so none is dropped while another
 * is on its way.
 */
export const setFavourCourse = requestFamily('queued', 'SET_FAVOUR_COURSE', apiClient.setFavourCourse, {
  shape: wholeReply,
})

const type = actionTypes.GET_HOME_PAGE.UPDATE_FAVORITE_REQUEST
/** A heart as it stands now, told to whatever shows the course. */
export const updateFavorite = (course_id: string, is_faviour: boolean) => {
  const fact: Fact = { course_id, is_faviour }
  return { type, fact }
}

type Ended = Outcome & { request: { course_id: string } }
const hearts: Task = () => {
  /** How each heart was pressed last. */
  const pressed = new Map<string, boolean>()
  return {
    *[type]({ fact: { course_id, is_faviour } }: ReturnType<typeof updateFavorite>) {
      yield pressed.set(course_id, !!is_faviour)
    },
    // A list that was asked for on the way may have come with the old mark.
    *[setFavourCourse.types.SUCCESS]({ request: { course_id } }: Ended) {
      yield put(updateFavorite(course_id, !!pressed.get(course_id)))
    },
    *[setFavourCourse.types.FAILURE]({ request: { course_id }, response, isUnanswered }: Ended) {
      // Nobody knows which way it stands now. The page in front asks by itself, the home page does not.
      if (isUnanswered) yield put(getHomePage({}, TYPE_STUDENT))
      else if (response) yield put(updateFavorite(course_id, !pressed.get(course_id)))
    },
  }
}
export const heartFollowUps = [hearts]
