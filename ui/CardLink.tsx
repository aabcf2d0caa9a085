import { use } from 'react'
import { Outdated } from '@/app/platform/Touchable'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = KVTouchableProps & {
  onPress: () => void
  /** Those that its children draw, with the words that stand on them or are spoken for them. */
  buttons?: { text: string; onPress: () => void }[]
}

/**
 * A card that leads on and may hold buttons, so it can't be one itself. A phone's screen reader takes it for one element:
 * there its buttons are its actions.
 */
export function CardLink({ buttons: all = [], ...card }: Props) {
  const buttons = use(Outdated) ? [] : all
  return (
    <KVTouchable
      accessibilityRole="link"
      accessibilityActions={buttons.map(({ text }) => ({ name: text, label: text }))}
      onAccessibilityAction={({ nativeEvent }) =>
        buttons.find(({ text }) => text === nativeEvent.actionName)?.onPress()
      }
      {...card}
    />
  )
}
