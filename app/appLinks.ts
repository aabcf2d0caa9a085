import { paymentReturnPaths, type PaymentReturn } from '@/api/codes'
import { updateShareClass } from '@/tasks'
import { WEB_HOSTS, type ShareKind } from './constants/config'
import { getParameterByName, splitSchemesUrlPayme } from './constants/utils'
import { reportPayment } from './paymentReturns'
import { links } from './platform/links'
import { followReferral } from './referral'
import { SCREENS } from './stack/routeNames'
import { NavigationService } from './stack/service'
import { store } from './store'

const origins = [...WEB_HOSTS, 'kelvoraapp://', 'kelvorauatapp://', 'app://com.brenmoor.kelvora.app']

function openCourse(id: string) {
  store.dispatch(updateShareClass({ course_class_id: id }))
  NavigationService.openAbove(SCREENS.CourseDetailStudent, { params: id })
}

const shared: Record<ShareKind, (id: string) => void> = {
  detail: openCourse,
  freeGift: id => NavigationService.openAbove(SCREENS.GiftDetailsStudent, { gift_id: id, params: undefined }),
  cv: id => NavigationService.openAbove(SCREENS.ViewCV, { params: id }),
  referralCodeStudent: id => followReferral('student', id),
  referralCodeTeacher: id => followReferral('teacher', id),
}
const isShareKind = (kind: string): kind is ShareKind => Object.hasOwn(shared, kind)

function openShared(link: string) {
  try {
    const kind = getParameterByName('q', link) ?? ''
    const id = getParameterByName('id', link)
    if (id && isShareKind(kind)) shared[kind](id)
  } catch {
    // A malformed escape: not a link that the app has made.
  }
}

const paymentReturns = Object.keys(paymentReturnPaths) as PaymentReturn[]

/** A wallet app's report on a payment, or something that somebody shared. */
export async function openLink(link: string | null) {
  if (!link || !(await links.canOpen(link))) return
  const marker = paymentReturns.find(text => link.includes(text))
  if (marker) await reportPayment(marker, splitSchemesUrlPayme(link, marker)[1])
  else if (origins.some(origin => link.includes(origin))) openShared(link)
}
