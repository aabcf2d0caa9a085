import * as ImagePicker from 'expo-image-picker'
import type { PickPicture } from './types'

/** In a browser the camera opens on a phone; a computer asks for a file both times. */
export const pickPicture: PickPicture = async from => {
  if (from === 'camera' && !(await ImagePicker.requestCameraPermissionsAsync()).granted) return null
  const open = from === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync
  const picture = (await open({ mediaTypes: ['images'], quality: 0.75 })).assets?.[0]
  // A file that can't be read as a picture has no width.
  if (!picture?.width) return null
  const { uri, width, height, mimeType = 'image/jpeg', fileSize = 0 } = picture
  return { uri, width, height, type: mimeType, size: fileSize }
}
