import { View } from 'react-native'
import { PlaceMap } from '@/app/platform/placeMap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import type { FrameProps } from '../frames'

const address = '彌敦道580號彌敦中心1203室'

export const Maps = ({ close }: FrameProps) => (
  <ScreenFrame title="Maps" back={close} style={{ gap: 20 }}>
    {[156, 390].map(width => (
      <View key={width} style={{ width, height: 150 }}>
        <PlaceMap latitude={22.3154} longitude={114.1698} address={address} />
      </View>
    ))}
    <View style={{ width: 156, height: 150 }}>
      <PlaceMap latitude={0} longitude={0} address={address} />
    </View>
  </ScreenFrame>
)
