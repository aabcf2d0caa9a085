import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { Kept } from './Kept'
import { KVImage, type KVImageProps } from './KVImage'
import { KVTouchable } from './KVTouchable'
import { PageDots } from './PageDots'

const STAY = 5000

type Props = {
  /** Their addresses. */
  pictures: readonly string[]
  onPress?: (position: number) => void
  resizeMode?: KVImageProps['resizeMode']
}

/**
 * Pictures that go round by themselves and by swiping. Another number of them begins at the first again; without any
 * the place stays free.
 */
export const PictureSwiper = (props: Props) => <Swiper key={props.pictures.length} {...props} />

/** The row holds the last picture before the first and the first behind the last. */
function Swiper({ pictures, onPress, resizeMode }: Props) {
  const navigation = use(NavigationContext)
  const count = pictures.length
  const goesRound = count > 1
  const row = useRef<ScrollView>(null)
  const [page, setPage] = useState(0)
  const [held, setHeld] = useState(false)
  const plays = goesRound && !held

  const show = (place: number, animated: boolean) => row.current?.scrollTo({ x: place * WINDOW_WIDTH, animated })
  useEffect(() => {
    if (!plays) return
    const timer = setInterval(() => (navigation?.isFocused() ?? true) && show(page + 2, true), STAY)
    return () => clearInterval(timer)
  }, [navigation, plays, page])

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = Number((nativeEvent.contentOffset.x / WINDOW_WIDTH).toFixed(2)) // phones stop a fraction off
    if (goesRound && place <= 0) show(count, false)
    else if (goesRound && place >= count + 1) show(1, false)
    else if (goesRound) setPage((Math.round(place) - 1 + count) % count)
  }
  /** The shown picture and those beside it are loaded. */
  const isNear = (position: number) => [0, 1, count - 1].includes(Math.abs(position - page))

  const places = pictures.map((_, position) => position)
  return (
    <View style={styles.band}>
      <ScrollView
        ref={row}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={() => goesRound && show(page + 1, false)}
        onScroll={follow}
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onTouchCancel={() => setHeld(false)}
      >
        {(goesRound ? [count - 1, ...places, 0] : places).map((position, place) => {
          const isCopy = goesRound && place !== position + 1
          const picture = (
            <View key={place} style={styles.picture}>
              <Kept needed={isNear(position)}>
                <KVImage source={pictures[position]} resizeMode={resizeMode} style={styles.picture} />
              </Kept>
            </View>
          )
          return onPress ? (
            <KVTouchable
              key={place}
              accessibilityLabel={`${position + 1} / ${count}`}
              aria-hidden={isCopy}
              focusable={!isCopy}
              activeOpacity={0.9}
              onPress={() => onPress(position)}
            >
              {picture}
            </KVTouchable>
          ) : (
            picture
          )
        })}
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
