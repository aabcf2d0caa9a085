import { broadcasts } from './broadcasts'
import { cancellations } from './cancellations'
import { chat } from './chat'
import { checkout } from './checkout'
import { classLists } from './classLists'
import { courseForm } from './courseForm'
import { coursePages } from './coursePages'
import { discovery } from './discovery'
import { foundation } from './foundation'
import { gifts } from './gifts'
import type { Handlers } from './handler'
import { histories } from './histories'
import { home } from './home'
import { notifications } from './notifications'
import { paymentReturns } from './paymentReturns'
import { payouts } from './payouts'
import { plans } from './plans'
import { profiles } from './profiles'
import { reference } from './reference'
import { resumes } from './resumes'
import { reviews } from './reviews'
import { rosters } from './rosters'
import { signIn } from './signIn'
import { stamps } from './stamps'
import { swaps } from './swaps'
import { taughtClasses } from './taughtClasses'
import { teaching } from './teaching'

/** Every answered operation, an area to a file. */
export const handlers: Handlers = {
  ...signIn,
  ...foundation,
  ...paymentReturns,
  ...checkout,
  ...plans,
  ...resumes,
  ...gifts,
  ...histories,
  ...profiles,
  ...payouts,
  ...stamps,
  ...home,
  ...courseForm,
  ...discovery,
  ...reference,
  ...reviews,
  ...teaching,
  ...cancellations,
  ...chat,
  ...classLists,
  ...coursePages,
  ...notifications,
  ...broadcasts,
  ...taughtClasses,
  ...rosters,
  ...swaps,
}
