import { strings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'

/** The usual way to show a failure's text or a server's message. */
export const showAlert = (message: string, onOk?: () => void) =>
  void setTimeout(() => showDialog('', message, [{ text: strings.ok, onPress: onOk }]), 1000)

export const showAlertWithCancel = (message: string, onYes: () => void, onNo?: () => void) =>
  void setTimeout(
    () =>
      showDialog('', message, [
        { text: strings.yes, onPress: onYes },
        { text: strings.no, onPress: onNo },
      ]),
    200,
  )

/** For what can't be undone: names what goes, before the question. */
export const askAbout = (named: readonly (string | false | undefined)[], question: string, onYes: () => void) =>
  showAlertWithCancel([...named.filter(Boolean), '', question].join('\n'), onYes)

/** The same under the app's name. Tasks tell a failure so, since they have no screen of their own. */
export const alertError = (message: string) =>
  void setTimeout(() => showDialog(strings.kelvora, message, [{ text: strings.ok }]), 200)
