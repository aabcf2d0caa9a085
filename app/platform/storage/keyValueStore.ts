import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStore } from './types'

export const keyValueStore: KeyValueStore = {
  keys: () => AsyncStorage.getAllKeys(),
  read: key => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: keys => AsyncStorage.multiRemove(keys),
}
