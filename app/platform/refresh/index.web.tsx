import { type CSSProperties, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { isUpsideDown, trackPull } from './trackPull'
import type { RefreshControlProps } from './types'

const SIZE = 40
/** A pull of this length refreshes; the spinner then stays where the pull has brought it. */
const ENOUGH = 64

/** The scroll view hands itself over as `children`; the spinner slides over its upper edge. */
export function RefreshControl(props: RefreshControlProps & { children?: ReactNode }) {
  const { refreshing, onRefresh, enabled = true, colors, tintColor, children } = props
  const frame = useRef<HTMLDivElement>(null)
  const [pulled, setPulled] = useState(0)
  const distance = refreshing ? ENOUGH : pulled
  const isShown = distance > 0

  const mayPull = useEffectEvent(() => enabled && !refreshing)
  const onRelease = useEffectEvent((length: number) => {
    setPulled(0)
    if (length >= ENOUGH) onRefresh?.()
  })
  useEffect(() => {
    const list = frame.current?.previousElementSibling
    if (!(list instanceof HTMLElement)) return
    return trackPull(list, { mayPull: () => mayPull(), onPull: setPulled, onRelease: length => onRelease(length) })
  }, [])

  useLayoutEffect(() => {
    const list = frame.current?.previousElementSibling
    if (!isShown || !frame.current || !(list instanceof HTMLElement)) return
    const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = list
    const flipped = isUpsideDown(list)
    Object.assign(frame.current.style, {
      left: `${offsetLeft}px`,
      top: `${flipped ? offsetTop + offsetHeight - styles.frame.height : offsetTop}px`,
      width: `${offsetWidth}px`,
      transform: flipped ? 'scaleY(-1)' : 'none',
    })
  }, [isShown])

  return (
    <>
      {children}
      <div ref={frame} aria-hidden={!isShown} data-testid={props.testID} style={styles.frame}>
        <div
          style={{
            ...styles.spinner,
            transform: `translateY(${distance - SIZE - 8}px) rotate(${pulled * 4}deg)`,
            transition: pulled ? 'none' : 'transform 200ms',
          }}
        >
          <ActivityIndicator
            size={22}
            animating={refreshing}
            hidesWhenStopped={false}
            color={colors?.[0] ?? tintColor ?? COLORS.GREY_COLOR_PROFILE}
          />
        </div>
      </div>
    </>
  )
}

const styles = {
  frame: {
    position: 'absolute',
    height: 120,
    display: 'flex',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  spinner: {
    width: SIZE,
    height: SIZE,
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE,
    background: COLORS.WHITE,
    boxShadow: '0 2px 6px rgb(0 0 0 / 25%)',
  },
} satisfies Record<string, CSSProperties>
