import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import type { Banner } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { KVImage } from '@/ui/KVImage'
import { KVTouchable } from '@/ui/KVTouchable'
import { PageDots } from './PageDots'

const STAY = 5000

type Props = { banners: readonly Banner[]; bannerClick: (banner: Banner) => void }

/** The banners go round by themselves and by swiping. The row holds the last one before the first and the other way round. */
export function BannerSwiper({ banners, bannerClick }: Props) {
  const count = banners.length
  const goesRound = count > 1
  const pages = goesRound ? [banners[count - 1], ...banners, banners[0]] : banners
  const row = useRef<ScrollView>(null)
  const [page, setPage] = useState(0)
  const [held, setHeld] = useState(false)
  const plays = useIsFocused() && goesRound && !held

  const show = (place: number, animated: boolean) => row.current?.scrollTo({ x: place * WINDOW_WIDTH, animated })
  useEffect(() => {
    if (!plays) return
    const timer = setInterval(() => show(page + 2, true), STAY)
    return () => clearInterval(timer)
  }, [plays, page])

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = Number((nativeEvent.contentOffset.x / WINDOW_WIDTH).toFixed(2)) // phones stop a fraction off
    if (goesRound && place <= 0) show(count, false)
    else if (goesRound && place >= count + 1) show(1, false)
    else if (goesRound) setPage((Math.round(place) - 1 + count) % count)
  }

  return (
    <View style={styles.band}>
      <ScrollView
        ref={row}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => goesRound && show(page + 1, false)}
        onScroll={follow}
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onTouchCancel={() => setHeld(false)}
      >
        {pages.map((banner, place) => (
          <KVTouchable key={place} activeOpacity={0.9} onPress={() => bannerClick(banner)}>
            <KVImage source={serverPicture(banner.path)} resizeMode="stretch" style={styles.picture} />
          </KVTouchable>
        ))}
      </ScrollView>
      {goesRound && (
        <View style={styles.dots}>
          <PageDots count={count} page={page} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  band: { width: WINDOW_WIDTH, height: 220, backgroundColor: COLORS.WHITE },
  picture: { width: WINDOW_WIDTH, height: 220 },
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    padding: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
})
