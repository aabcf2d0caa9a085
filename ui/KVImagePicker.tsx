import type { ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import type { PickedPicture } from '@/app/platform/picture'
import { KVTouchable } from './KVTouchable'
import { useObtainPicture, type Cropping } from './obtainPicture'

type Props = ViewProps & Cropping & { children: ReactNode; onImageResult: (picture: PickedPicture) => void }

/** Makes its content a button that lets the user pick and crop one picture. */
export function KVImagePicker({
  children,
  onImageResult,
  isCustomCrop,
  aspectRatioConfig,
  accessibilityLabel,
  hitSlop,
  ...rest
}: Props) {
  const { obtainPicture, layers } = useObtainPicture({ isCustomCrop, aspectRatioConfig })
  return (
    <View {...rest}>
      <KVTouchable
        accessibilityLabel={accessibilityLabel}
        hitSlop={hitSlop}
        onPress={() => obtainPicture(onImageResult)}
      >
        {children}
      </KVTouchable>
      {layers}
    </View>
  )
}
