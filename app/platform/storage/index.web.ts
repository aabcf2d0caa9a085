import type { FileStore, SecretStore } from './types'

export { keyValueStore } from './keyValueStore'

const FOLDER = 'persistStore/'

export const fileStore: FileStore = {
  exists: async () => Object.keys(localStorage).some(key => key.startsWith(FOLDER)),
  read: async key => localStorage.getItem(FOLDER + key),
  write: async (key, text) => localStorage.setItem(FOLDER + key, text),
}

export const secretStore: SecretStore = {
  read: async key => sessionStorage.getItem(key),
  write: async (key, text) => (text === null ? sessionStorage.removeItem(key) : sessionStorage.setItem(key, text)),
}
