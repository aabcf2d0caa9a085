import { useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import type { IntroductionSlide } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_CLOSE_SWITCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { KVTouchable } from '@/ui/KVTouchable'
import { PageDots } from '@/ui/PageDots'
import { Pager } from '@/ui/Pager'
import { testIdProps } from '@/ui/testIdProps'
import { IntroSlide } from './IntroSlide'

type Props = { visible: boolean; slides: IntroductionSlide[]; onClose: () => void }

/** What the marketplace offers tutors, slide by slide. The first one plays a video. */
export function IntroSheet({ visible, slides, onClose }: Props) {
  const t = useStrings()
  return (
    <Sheet whole visible={visible} onClose={onClose}>
      <Slides key={slides.length} slides={slides} />
      <KVTouchable
        {...testIdProps('btnCloseIntro')}
        accessibilityLabel={t.cancel}
        style={styles.close}
        onPress={onClose}
      >
        <Image source={IC_CLOSE_SWITCH} style={styles.cross} />
      </KVTouchable>
    </Sheet>
  )
}

function Slides({ slides }: { slides: IntroductionSlide[] }) {
  const [page, setPage] = useState(0)
  const [place] = useState(() => new Animated.Value(0))
  return (
    <View style={styles.slides}>
      <Pager page={page} onPage={setPage} place={place}>
        {slides.map((slide, position) => (
          <IntroSlide key={position} slide={slide} hasVideo={position === 0} />
        ))}
      </Pager>
      <PageDots count={slides.length} page={page} color={COLORS.BLUE} />
    </View>
  )
}

const styles = StyleSheet.create({
  slides: { flex: 1, gap: 10 },
  close: { alignSelf: 'center' },
  cross: { width: 95, height: 95 },
})
