import { shareLink } from '@/app/constants/config'
import { strings } from '@/app/i18n'
import { copyText } from '@/app/platform/clipboard'
import { showDialog } from '@/app/platform/dialog'
import { shareSheet, type Shared } from '@/app/platform/share'

const tellCopied = () => showDialog('', strings.copied_to_clipboard, [{ text: strings.ok }])

export const copy = (text: string) => copyText(text).then(tellCopied, console.log)

/** Hands a link to another app. A browser that can't copies it instead, and the user is told. */
export const share = (content: Shared) =>
  shareSheet(content).then(outcome => outcome === 'copied' && tellCopied(), console.log)

type Shown = { course_id: string; course_title?: string }
export const shareCourse = ({ course_id, course_title = '' }: Shown) =>
  share({ title: course_title, message: course_title, url: shareLink('detail', course_id) })
