import { useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { isPublish } from '@/app/rules/version'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { showAlert } from '@/state/alerts'
import { getPaymentMethod, getVersion } from '@/tasks'

/** What can be paid with. An app newer than the published one takes no money; which one that is the server tells. */
export function usePaymentOffer() {
  const t = useStrings()
  const version = useAnswer(getVersion, { type_id: device.isIos ? '7' : '6' }, { once: true })
  const takesMoney = isPublish(version.answer?.number)
  const list = useAnswer(getPaymentMethod, version.answer && { flag: true, published: takesMoney }, {
    once: true,
    quiet: true,
  })

  return {
    isAsking: version.loading || list.loading,
    areMethodsComing: list.loading,
    methods: list.answer?.payment_method ?? [],
    takesMoney,
    /** For a press: whether money is taken now. Undefined when nobody can say, which the user has been told. */
    async takesMoneyNow() {
      const published = await version.need()
      if (published && !published.number) showAlert(t.service_not_available)
      return published?.number ? isPublish(published.number) : undefined
    },
    /** For a press without a method. One that came before the version was known finds the list on its way. */
    async askForMethod() {
      if ((await list.need()) || !version.answer) showAlert(t.please_choose_payment_method)
    },
  }
}
