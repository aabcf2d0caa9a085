import { strings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'

/** What a question icon opens. */
export const showHelp = (title: string, message: string) => showDialog(title, message, [{ text: strings.understood }])
