import { Directory, File, Paths } from 'expo-file-system'
import * as SecureStore from 'expo-secure-store'
import type { FileStore, SecretStore } from './types'

export { keyValueStore } from './keyValueStore'

const folder = () => new Directory(Paths.document, 'persistStore')
/** Holds finished texts on their way into the folder, where a move first deletes the older one. */
const incoming = () => new Directory(Paths.document, 'persistStore.new')

async function save(key: string, text: string) {
  incoming().create({ idempotent: true })
  const file = new File(incoming(), `${key}.part`)
  file.write(text)
  await file.move(new File(incoming(), key), { overwrite: true })
  // The folder must never be seen without its entry: older layouts are read only while it is missing.
  if (folder().exists) await file.move(new File(folder(), key), { overwrite: true })
  else incoming().rename(folder().name)
}

let saving = Promise.resolve()

export const fileStore: FileStore = {
  exists: async () => folder().exists,
  async read(key) {
    const file = [folder(), incoming()].map(place => new File(place, key)).find(({ exists }) => exists)
    return file ? file.text() : null
  },
  write(key, text) {
    const saved = saving.then(() => save(key, text))
    saving = saved.catch(() => {})
    return saved
  },
}

export const secretStore: SecretStore = {
  read: key => SecureStore.getItemAsync(key),
  write: (key, text) => (text === null ? SecureStore.deleteItemAsync(key) : SecureStore.setItemAsync(key, text)),
}
