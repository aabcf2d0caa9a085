import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { POSITION_CHAT_RIGHT } from '@/app/constants/chat'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { normalize } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { Portrait } from '@/screens/shared/Portrait'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import type { RoomMessage } from './conversation'
import { sides } from './sides'

const wholeNumber = (value: unknown, otherwise: number) => {
  const number = parseInt(String(value), 10)
  return number > 0 ? number : otherwise
}

function Picture({ content, width, height }: RoomMessage) {
  const aspectRatio = wholeNumber(width, 200) / wholeNumber(height, 100)
  return <KVImage source={serverPicture(content)} style={[styles.picture, { aspectRatio }]} />
}

function Words({ content, position }: RoomMessage) {
  const { bubble } = sides[useRole().name]
  const isOwn = position === POSITION_CHAT_RIGHT
  return (
    <View style={[styles.bubble, isOwn && { backgroundColor: bubble }]}>
      <KVText size="smalll" numberOfLines={100} style={[styles.words, isOwn && styles.ownWords]}>
        {content}
      </KVText>
    </View>
  )
}

type Props = {
  message: RoomMessage
  /** Whom the member writes to. */
  partner: string
  /** Sends a message once more that has failed. */
  onRetry?: () => void
  /** A proposal, which is no text and no picture. */
  children?: ReactNode
}

export const MessageRow = memo(function MessageRow({ message, partner, onRetry, children }: Props) {
  const t = useStrings()
  const isOwn = message.position === POSITION_CHAT_RIGHT
  return (
    <View
      {...testIdProps('message')}
      style={[styles.row, isOwn && styles.own, message.state === 'sending' && styles.onItsWay]}
    >
      <Portrait path={message.avatar} size={35} name={isOwn ? undefined : partner} />
      <View style={[styles.content, message.is_json !== '2' && styles.wide, isOwn && styles.ownContent]}>
        {children ?? (message.is_json === '3' ? <Picture {...message} /> : <Words {...message} />)}
      </View>
      {onRetry && (
        <KVTouchable {...testIdProps('btnRetry')} accessibilityLabel={t.send} hitSlop={10} onPress={onRetry}>
          <Icon name="circle-exclamation" size={24} color={COLORS.RED_DARK} />
        </KVTouchable>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 10, paddingVertical: 5 },
  own: { flexDirection: 'row-reverse' },
  onItsWay: { opacity: 0.6 },
  content: { maxWidth: '75%', alignItems: 'flex-start' },
  wide: { width: '68%' },
  ownContent: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  words: { lineHeight: normalize(2.6), color: COLORS.BLACK },
  ownWords: { color: COLORS.WHITE },
  // Without its picture the message is still seen.
  picture: { width: '100%', borderRadius: 4, backgroundColor: COLORS.WHITE },
})
