import { strings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'

/** What a page asks for at once fails for one reason, which is told once. */
const told = new Set<string>()
function tell(delay: number, title: string, message: string, onOk?: () => void) {
  if (!onOk && told.has(message)) return
  told.add(message)
  const close = () => {
    told.delete(message)
    onOk?.()
  }
  setTimeout(() => showDialog(title, message, [{ text: strings.ok, onPress: close }]), delay)
}

/** The usual way to show a failure's text or a server's message. */
export const showAlert = (message: string, onOk?: () => void) => tell(1000, '', message, onOk)

export const showAlertWithCancel = (message: string, onYes: () => void, onNo?: () => void) =>
  void setTimeout(
    () =>
      showDialog('', message, [
        { text: strings.yes, onPress: onYes },
        { text: strings.no, onPress: onNo },
      ]),
    200,
  )

/** For tasks, which have no screen of their own to show a failure. */
export const alertError = (message: string) => tell(200, strings.kelvora, message)
