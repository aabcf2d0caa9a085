import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { GiftOrder } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { showDialog } from '@/app/platform/dialog'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { getFreeGiftRedeem, getProfileStudent } from '@/tasks'

/** Redeems a gift for a student who is sure of it, and leads to the coupon. `onEnd` reads the gift anew. */
export function useRedeem(onEnd: () => void) {
  const t = useStrings()
  const { type } = useRole()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isAsking = useRef(false)

  const [send] = useRequest(getFreeGiftRedeem, {
    success(redemption) {
      onEnd()
      // It tells how many stamps are left.
      dispatch(getProfileStudent({}, type))
      if (redemption) navigation.push(SCREENS.RedeemSuccessStudent, { params: redemption })
    },
    failure(cause) {
      // The server may have redeemed it although its answer never came.
      onEnd()
      showAlert(cause)
    },
  })

  return (order: GiftOrder) => {
    // A second touch of the button mustn't bring a second question.
    if (isAsking.current) return
    isAsking.current = true
    const answered = (isSure: boolean) => () => {
      isAsking.current = false
      if (isSure) send({ ...order })
    }
    showDialog(t.redeem_confirmation, '', [
      { text: t.cancel, onPress: answered(false) },
      { text: t.ok, onPress: answered(true) },
    ])
  }
}
