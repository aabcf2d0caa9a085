import { checkNull } from '@/app/constants/utils'
import { strings } from '@/app/i18n'
import { links } from '@/app/platform/links'
import { showAlert } from '@/state/alerts'

const refuse = (reason: string) => {
  showAlert(reason)
  return false
}

/** Hands a payment over to the wallet app, which reports its end by a link. False when it can't be, after saying why. */
export async function openWallet(link: string | undefined) {
  if (checkNull(link)) return refuse(strings.errorProcessing)
  try {
    if (!(await links.canOpen(link))) return refuse(strings.please_install_payme)
    await links.open(link)
    return true
  } catch {
    return refuse(strings.errorProcessing)
  }
}
