import { View } from 'react-native'
import { Video } from '@/app/platform/video'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import type { FrameProps } from '../frames'

export const Videos = ({ close }: FrameProps) => (
  <ScreenFrame title="Video" back={close} style={{ gap: 20 }}>
    {['aqz-KE-bpKQ', ''].map(id => (
      <View key={id} style={{ height: 230 }}>
        <Video id={id} />
      </View>
    ))}
  </ScreenFrame>
)
