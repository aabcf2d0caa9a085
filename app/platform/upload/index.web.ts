import type { AppendFile } from './types'

export const appendFile: AppendFile = async (form, part, { uri, type, name }) => {
  const content = await (await fetch(uri)).blob()
  form.append(part, new File([content], name, { type }))
}
