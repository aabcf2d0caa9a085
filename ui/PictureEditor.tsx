import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Layer } from '@/app/platform/Layer'
import {
  centred,
  editPicture,
  forScreens,
  type PickedPicture,
  type PictureEdit,
  type Size,
} from '@/app/platform/picture'
import { wholePixels } from './cropArea'
import { CropStage } from './CropStage'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'

type Props = {
  picture: PickedPicture
  /** Width by height; null leaves it to the user. */
  ratio: number | null
  /** Null when the user gave up. */
  onDone: (picture: PickedPicture | null) => void
}

const largest = (picture: Size, ratio: number | null) => centred(picture, ratio ?? picture.width / picture.height)

/** Crops a picture, turned as the user likes, over the whole screen. */
export function PictureEditor({ picture: original, ratio, onDone }: Props) {
  const t = useStrings()
  const [picture, setPicture] = useState(original)
  const [area, setArea] = useState(() => largest(original, ratio))
  const [busy, setBusy] = useState(false)

  const edit = async (change: PictureEdit, done: (edited: PickedPicture) => void) => {
    setBusy(true)
    try {
      done(await editPicture(picture, change))
    } catch (error) {
      console.warn('The picture could not be edited.', error)
      onDone(null)
    }
    setBusy(false)
  }
  const turn = () =>
    edit({ quarterTurn: true }, turned => {
      setPicture(turned)
      setArea(largest(turned, ratio))
    })

  return (
    <Layer onBack={() => onDone(null)}>
      <SafeAreaView style={styles.screen} role="dialog" aria-label={t.crop}>
        <CropStage picture={picture} area={area} ratio={ratio} onChange={setArea} />
        <View style={styles.bar}>
          <KVTouchable style={styles.button} testID="btnCancel" onPress={() => onDone(null)}>
            <KVText size="medium" style={styles.cancel}>
              {t.cancel}
            </KVText>
          </KVTouchable>
          <KVTouchable
            style={[styles.button, styles.middle]}
            testID="btnRotate"
            aria-label="90°"
            disabled={busy}
            onPress={turn}
          >
            <Icon name="rotate" size={26} color={COLORS.WHITE} />
          </KVTouchable>
          <KVTouchable
            style={[styles.button, styles.end]}
            testID="btnDone"
            disabled={busy}
            onPress={() => edit({ area: wholePixels(area, picture, ratio), ...forScreens }, onDone)}
          >
            {busy ? (
              <ActivityIndicator color={COLORS.YELLOW_DARK} />
            ) : (
              <KVText size="medium" style={styles.done}>
                {t.done}
              </KVText>
            )}
          </KVTouchable>
        </View>
      </SafeAreaView>
    </Layer>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#111' },
  bar: { flexDirection: 'row', height: 60, paddingHorizontal: 8 },
  button: { flex: 1, justifyContent: 'center', alignItems: 'flex-start', paddingHorizontal: 12 },
  middle: { alignItems: 'center' },
  end: { alignItems: 'flex-end' },
  cancel: { color: COLORS.WHITE },
  done: { color: COLORS.YELLOW_DARK, fontWeight: 'bold' },
})
