import { useState } from 'react'
import { View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CONTACT_STUDENT, IC_SWAP_CHECKIN_WHITE, IC_SWAP_CLASS_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVSelectItem } from '@/ui/KVSelectItem'
import { KVText } from '@/ui/KVText'
import { PictureSwiper } from '@/ui/PictureSwiper'
import { SwipeableRow } from '@/ui/SwipeableRow'
import { landscapes } from './samples'
import type { Section } from './section'

function SwipedRows() {
  const t = useStrings()
  const [done, setDone] = useState('')
  const action = (text: string, color: string, picture?: ImageSourcePropType) => ({
    text,
    color,
    picture,
    onPress: () => setDone(text),
  })
  const swap = action(t.swap, COLORS.RED_DARK, IC_SWAP_CLASS_WHITE)
  const swapped = action(`${t.swap_lesson_swapped}\n${t.swap_lesson_detail}`, COLORS.GREEN)
  const checkIn = action(t.unCheckIn, COLORS.COLOR_BLUE_DARK, IC_SWAP_CHECKIN_WHITE)
  const contact = action(t.contact, COLORS.YELLOW_DARK, IC_CONTACT_STUDENT)
  const lesson = (
    <KVSelectItem
      isItemBox
      isStudent
      borderWidth={1}
      borderRadius={5}
      itemName="5/03/2020 (THU) 10:00 - 12:00"
      onPress={() => {}}
    />
  )
  return (
    <>
      <SwipeableRow actions={[swap, swapped]}>{lesson}</SwipeableRow>
      <SwipeableRow actions={[swap]}>{lesson}</SwipeableRow>
      <SwipeableRow actions={[]}>{lesson}</SwipeableRow>
      <SwipeableRow opensOnPress size={70} actions={[checkIn, { ...swap, color: COLORS.GREEN }, contact]}>
        <View style={{ height: 70, backgroundColor: COLORS.GREY }} />
      </SwipeableRow>
      <KVText>{done}</KVText>
    </>
  )
}

/** What pages of one record are made of. */
export const records: Section[] = [
  { title: 'Pictures that go round', Demo: () => <PictureSwiper pictures={landscapes} />, wide: true },
  { title: 'Rows that swipe open', Demo: SwipedRows, wide: true },
]
