import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { keepPhoto, pickPicture, pictureSize, type PickedPicture, type PictureSource } from '@/app/platform/picture'
import { Sheet } from '@/app/platform/Sheet'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { PictureEditor } from './PictureEditor'

export type Cropping = {
  /** Crops to `aspectRatioConfig`, such as "16_9"; otherwise the user crops freely. */
  isCustomCrop?: boolean
  aspectRatioConfig?: string
  /** Leaves taken photos in the phone's album too, which other apps read. */
  keepPhotos?: boolean
}
type Report = (picture: PickedPicture) => void

const sources = [
  { from: 'camera', text: 'take_photo', icon: 'camera' },
  { from: 'library', text: 'choose_from_library', icon: 'picture' },
] as const

function ratioOf({ isCustomCrop, aspectRatioConfig = '' }: Cropping) {
  const [width, height] = aspectRatioConfig.split('_').map(part => parseInt(part, 10))
  return isCustomCrop ? (width || 16) / (height || 9) : null
}

/**
 * `obtainPicture` lets the user take or choose a picture and crop it, `cropAgain` goes straight to the cropping.
 * A user who gives up is not reported. Draw `layers` beside the control.
 */
export function useObtainPicture(cropping: Cropping) {
  const t = useStrings()
  const [choosing, setChoosing] = useState(false)
  const [asker, setAsker] = useState<{ report: Report }>()
  const [picture, setPicture] = useState<PickedPicture | null>(null)

  const edit = async (found: Promise<PickedPicture | null>) => {
    try {
      setPicture(await found)
    } catch (error) {
      console.warn('The picture could not be opened.', error)
    }
  }
  const pick = (from: PictureSource) => {
    setChoosing(false)
    const found = pickPicture(from)
    void edit(found)
    if (from === 'camera' && cropping.keepPhotos)
      found.then(taken => taken && keepPhoto(taken.uri)).catch(error => console.warn('The photo was not kept.', error))
  }
  const finish = (result: PickedPicture | null) => {
    setPicture(null)
    if (result) asker?.report(result)
  }

  const layers = (
    <>
      <Sheet visible={choosing} onClose={() => setChoosing(false)} title={t.select_a_photo}>
        {sources.map(({ from, text, icon }) => (
          <KVTouchable key={from} testID={`btn_${text}`} style={styles.source} onPress={() => pick(from)}>
            <Icon name={icon} size={24} color={COLORS.GREY_COLOR_PROFILE} />
            <KVText size="normal" style={styles.text}>
              {t[text]}
            </KVText>
          </KVTouchable>
        ))}
        <View style={styles.rule} />
        <KVTouchable testID="btn_cancel" style={[styles.source, styles.cancel]} onPress={() => setChoosing(false)}>
          <KVText size="normal" style={styles.cancelText}>
            {t.cancel}
          </KVText>
        </KVTouchable>
      </Sheet>
      {picture && <PictureEditor picture={picture} ratio={ratioOf(cropping)} onDone={finish} />}
    </>
  )

  return {
    layers,
    obtainPicture(report: Report) {
      setAsker({ report })
      setChoosing(true)
    },
    cropAgain(again: PickedPicture, report: Report) {
      setAsker({ report })
      // A picture from the server may have come without its size.
      void edit(pictureSize(again.uri).then(size => ({ ...again, ...size })))
    },
  }
}

const styles = StyleSheet.create({
  source: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 54, paddingHorizontal: 20 },
  text: { color: COLORS.BLACK, fontWeight: '400' },
  rule: { height: 1, backgroundColor: COLORS.GREY },
  cancel: { justifyContent: 'center' },
  cancelText: { color: COLORS.GREY_COLOR_PROFILE },
})
