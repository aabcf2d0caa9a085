import type { ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { KVSelectItem } from '@/ui/KVSelectItem'

type Props = {
  text?: string
  /** Stands after the text in the side's colour. */
  note?: string
  marks?: ImageSourcePropType[]
  checked: boolean
  onPress: () => void
}

/** One of several to choose from. Pressed again it stays chosen. */
export function ChoiceBox({ text, note, marks, checked, onPress }: Props) {
  const { isStudent, accent } = useRole()
  return (
    <KVSelectItem
      isItemBox
      isStudent={isStudent}
      borderWidth={1}
      borderRadius={5}
      borderCheckColor={accent}
      borderUnCheckColor={COLORS.GREY_DANK}
      checked={checked}
      onPress={onPress}
      itemName={text}
      showMinPerClass={note}
      showMinPerClassColor={accent}
      marks={marks}
    />
  )
}
