import { select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { NavigationService } from '@/app/navigation/service'
import { requestFamily, wholeReply } from '@/state/request'
import type { RootState } from '@/state/slices'
import { onEvery } from '@/state/tasks'

/** What a teacher still has to bring before the first course: a payout account, a proof of identity. */
export const checkExistPaymentMethod = requestFamily(
  'reads',
  'CHECK_EXIST_PAYMENT_METHOD',
  apiClient.checkExistPaymentMethod,
)
export const updateBankInfo = requestFamily('acts', 'UPDATE_BANK_INFO', apiClient.updateBankInfo, { shape: wholeReply })
/** The first CV. All later ones are saved by `addAndEditCv`. */
export const updateCv = requestFamily('acts', 'UPDATE_CV', apiClient.updateCv, { shape: wholeReply })
export const createCourse = requestFamily('acts', 'CREATE_COURSE', apiClient.createCourse, { shape: wholeReply })

type Step = 'CreateCourseIntroduceYourself' | 'CreateCourseFillDetail'

/** Each saved step gives way to the next, so that going back doesn't return to it. */
const goOn = ({ types, fail }: typeof updateBankInfo | typeof updateCv, next: (state: RootState) => Step) =>
  onEvery(
    types.SUCCESS,
    function* () {
      const step: Step = yield select(next)
      NavigationService.replace(step)
    },
    fail,
  )

export const courseCreationTasks = [
  checkExistPaymentMethod.task,
  updateBankInfo.task,
  updateCv.task,
  createCourse.task,
  goOn(updateBankInfo, ({ getListResumes }) =>
    getListResumes.resumes.length ? 'CreateCourseFillDetail' : 'CreateCourseIntroduceYourself',
  ),
  goOn(updateCv, () => 'CreateCourseFillDetail'),
]
