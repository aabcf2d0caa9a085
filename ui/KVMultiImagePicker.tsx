import { useState } from 'react'
import { Image, ImageBackground, ScrollView, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { BG_ADD_IMAGE, IC_ADD_IMAGE, IC_PLUS } from '@/app/constants/images'
import { RANDOM_KEY, WINDOW_WIDTH } from '@/app/constants/layout'
import { checkNull } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'
import type { PickedPicture } from '@/app/platform/picture'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { useObtainPicture, type Cropping } from './obtainPicture'
import { testIdProps } from './testIdProps'

type Props = Cropping & {
  /** Without it no picture can be added. */
  maxImage?: number
  /** The label of the tile that adds a picture. */
  text?: string
  error?: string
  /** Joins the row at the start, and again whenever a different one is given. */
  initValue?: PickedPicture | null | ''
  addMarginRight?: boolean
  /** Always gets the whole row. */
  onImageResult: (pictures: PickedPicture[]) => void
  onRemove?: () => void
  testID?: string
}

const IMAGE_SIZE_20MB = 20971520

export function KVMultiImagePicker({ maxImage, text, error, initValue, onImageResult, onRemove, ...props }: Props) {
  const { addMarginRight, testID = 'btnAddImage', ...cropping } = props
  const t = useStrings()
  const { obtainPicture, cropAgain, layers } = useObtainPicture({ keepPhotos: true, ...cropping })
  const [pictures, setPictures] = useState<PickedPicture[]>([])
  const [initial, setInitial] = useState<string>()

  if (initValue && initValue.uri !== initial) {
    setInitial(initValue.uri)
    // A screen may hand back the very picture that it got from this row.
    if (!pictures.some(({ uri }) => uri === initValue.uri))
      setPictures([...pictures, initValue].slice(-(maxImage ?? 0)))
  }

  const change = (changed: PickedPicture[]) => {
    setPictures(changed)
    onImageResult(changed)
  }
  /** A picture put at the end of the row is a new one. */
  const put = (at: number) => (picture: PickedPicture) => {
    if (picture.size > IMAGE_SIZE_20MB) {
      setTimeout(() => showDialog('', t.max_img_size_20mb, [{ text: t.ok }]), 1000)
    } else change([...pictures.slice(0, at), picture, ...pictures.slice(at + 1)])
  }
  const remove = (at: number) => {
    change(pictures.filter((_, position) => position !== at))
    onRemove?.()
  }

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {pictures.map((picture, at) => (
        <ImageBackground
          key={at + RANDOM_KEY}
          source={BG_ADD_IMAGE}
          resizeMode="stretch"
          style={[styles.tile, addMarginRight && styles.apart]}
        >
          <KVTouchable
            accessibilityLabel={`${at + 1} / ${pictures.length}`}
            style={styles.picture}
            onPress={() => cropAgain(picture, put(at))}
          >
            <Image source={{ uri: picture.uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
          </KVTouchable>
          <KVTouchable
            hitSlop={8}
            accessibilityLabel={`${t.remove}: ${at + 1}`}
            style={styles.close}
            {...testIdProps(`btnRemoveImage${at}`)}
            onPress={() => remove(at)}
          >
            <Icon name="close" size={18} color={COLORS.YELLOW_DARK} />
          </KVTouchable>
        </ImageBackground>
      ))}
      {maxImage !== undefined && pictures.length < maxImage && (
        <KVTouchable {...testIdProps(testID)} onPress={() => obtainPicture(put(pictures.length))}>
          <ImageBackground source={IC_ADD_IMAGE} resizeMode="stretch" style={styles.tile}>
            <Image source={IC_PLUS} style={styles.plus} />
            <KVText numberOfLines={3} style={styles.text}>
              {text}
            </KVText>
            {!checkNull(error) && <KVText style={styles.error}>{error}</KVText>}
          </ImageBackground>
        </KVTouchable>
      )}
      {layers}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  tile: { width: WINDOW_WIDTH / 2 - 20, height: 150, alignItems: 'center', justifyContent: 'center' },
  apart: { marginRight: 10 },
  picture: { width: '85%', height: '85%' },
  close: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  plus: { width: 20, height: 20 },
  text: { marginTop: 10, paddingHorizontal: 8, color: COLORS.WHITE, textAlign: 'center' },
  error: {
    marginTop: 6,
    marginHorizontal: 12,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
    color: 'red',
    textAlign: 'center',
  },
})
