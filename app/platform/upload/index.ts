import { File, Paths } from 'expo-file-system'
import type { AppendFile } from './types'

/** The form takes name and type from the part itself, and its bytes when it is sent. */
export const appendFile: AppendFile = async (form, part, { uri, type, name }) => {
  const isOnServer = /^https?:/.test(uri)
  const file = isOnServer
    ? await File.downloadFileAsync(uri, new File(Paths.cache, part), { idempotent: true })
    : new File(uri)
  form.append(part, Object.defineProperties(file, { name: { value: name }, type: { value: type } }))
}
