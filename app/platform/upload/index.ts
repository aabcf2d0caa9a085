import { File } from 'expo-file-system'
import type { AppendFile } from './types'

/** The form takes name and type from the part itself, and its bytes when it is sent. */
export const appendFile: AppendFile = async (form, part, { uri, type, name }) =>
  form.append(part, Object.defineProperties(new File(uri), { name: { value: name }, type: { value: type } }))
