import { useState } from 'react'
import { View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CONTACT_STUDENT, IC_SWAP_CHECKIN_WHITE, IC_SWAP_CLASS_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { DateStrip } from '@/src/components/KVCalendar/DateStrip'
import { CopyRow } from '@/ui/CopyRow'
import { KVSelectItem } from '@/ui/KVSelectItem'
import { KVStepIndicator } from '@/ui/KVStepIndicator'
import { KVText } from '@/ui/KVText'
import { LabelledDateField } from '@/ui/LabelledDateField'
import { PictureSwiper } from '@/ui/PictureSwiper'
import { ReadMore } from '@/ui/ReadMore'
import { StarPicker } from '@/ui/StarPicker'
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
      <SwipeableRow size={70} actions={[checkIn, { ...swap, color: COLORS.GREEN }, contact]}>
        <View style={{ height: 70, backgroundColor: COLORS.GREY }} />
      </SwipeableRow>
      <KVText>{done}</KVText>
    </>
  )
}

function Stars() {
  const [star, setStar] = useState(0)
  return <StarPicker star={star} onChange={setStar} />
}

function Days({ isStudent }: { isStudent: boolean }) {
  const [day, setDay] = useState('2021-03-05')
  return <DateStrip date={day} onPick={setDay} color={isStudent ? COLORS.ORANGE : COLORS.BLUE} />
}

function Steps() {
  const t = useStrings()
  return (
    <View style={{ gap: 20 }}>
      <KVStepIndicator labels={[t.information, t.post_a_course]} currentPosition={0} />
      <KVStepIndicator labels={[t.createCourse, t.payment, t.courseDetail]} currentPosition={1} />
    </View>
  )
}

function LongTexts() {
  const t = useStrings()
  return (
    <>
      <ReadMore lines={6} text={t.group_class_reminder.repeat(12)} />
      <ReadMore lines={6} text={t.group_class_reminder} />
      <CopyRow text="旺角彌敦道 688 號 12 樓 12/F, 688 Nathan Road, Mong Kok, Kowloon" />
    </>
  )
}

function DateRows({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const row = { title: t.date_start, placeholder: t.date_start, isStudent, isRequired: true, mode: 'date' } as const
  return (
    <>
      <LabelledDateField {...row} />
      <LabelledDateField {...row} meta={{ submitFailed: true, error: t.please_choose_date }} />
    </>
  )
}

/** What pages of one record are made of. */
export const records: Section[] = [
  { title: 'Pictures that go round', Demo: () => <PictureSwiper pictures={landscapes} />, wide: true },
  { title: 'Rows that swipe open', Demo: SwipedRows, wide: true },
  { title: 'Stars to press', Demo: Stars },
  { title: 'Days in a row', Demo: Days, wide: true },
  { title: 'Steps', Demo: Steps, wide: true },
  { title: 'Long texts', Demo: LongTexts },
  { title: 'Date rows', Demo: DateRows },
]
