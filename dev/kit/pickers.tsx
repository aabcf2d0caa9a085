import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_NO_AVATAR, IC_QUESTION_CREATE_COURSE_GREY } from '@/app/constants/images'
import { useLanguage, useStrings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { KVCalendar, type Marking } from '@/src/components/KVCalendar'
import { KVDatePicker } from '@/ui/KVDatePicker'
import { KVFormPicker } from '@/ui/KVFormPicker'
import { KVImagePicker } from '@/ui/KVImagePicker'
import { KVMultiImagePicker } from '@/ui/KVMultiImagePicker'
import { KVSelectField } from '@/ui/KVSelectField'
import { KVText } from '@/ui/KVText'
import { districts } from './samples'
import type { Section } from './section'

const inWords = (picture?: PickedPicture) =>
  picture && `${picture.width} × ${picture.height}, ${picture.type}, ${picture.size} bytes`

function Pictures() {
  const t = useStrings()
  const [avatar, setAvatar] = useState<PickedPicture>()
  const [row, setRow] = useState<PickedPicture[]>([])
  return (
    <>
      <KVImagePicker style={styles.middle} isCustomCrop aspectRatioConfig="1_1" onImageResult={setAvatar}>
        <Image source={avatar ? { uri: avatar.uri } : IC_NO_AVATAR} style={styles.avatar} />
      </KVImagePicker>
      <KVText style={styles.middle}>{inWords(avatar)}</KVText>
      <KVMultiImagePicker maxImage={2} text={t.chooseAFile} addMarginRight onImageResult={setRow} />
      <KVMultiImagePicker
        maxImage={1}
        text="16:9"
        error={t.please_choose_this_image}
        isCustomCrop
        aspectRatioConfig="16_9"
        onImageResult={setRow}
      />
      <KVText>{row.map(inWords).join('\n')}</KVText>
    </>
  )
}

function Selects({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const [several, setSeveral] = useState<string[]>([])
  const data = districts.map(label => ({ label, value: label }))
  const row = { isStudent, data, placeholder: t.select }
  return (
    <>
      <KVFormPicker {...row} showBorder title={t.district} />
      <KVFormPicker {...row} showBorder customShowError error={t.please_choose_this_image} />
      <KVSelectField {...row} title={t.region} isRequired />
      <KVSelectField {...row} title={t.region} initValue={districts[0]} disable />
      <KVSelectField
        {...row}
        title={t.swap_class}
        isRequired
        isShowIconInTitle
        childIconInTitle={<Image source={IC_QUESTION_CREATE_COURSE_GREY} style={styles.question} />}
      />
      <KVSelectField {...row} title={t.region} meta={{ submitFailed: true, error: t.please_choose_this_image }} />
      <KVSelectField
        {...row}
        multiSelect
        title={t.district}
        initValue={several}
        onValueChange={setSeveral}
        button={t.button_confirm}
        language={t.select}
      />
    </>
  )
}

function Dates({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const [from, setFrom] = useState('')
  const field = { isStudent, showBorder: true, addPaddingLeft: true, placeholder: t.select }
  return (
    <>
      <KVDatePicker {...field} mode="date" formatDate="YYYY/MM/DD" maxDate={new Date()} testID="birthday" />
      <KVDatePicker {...field} mode="date" minDate={new Date()} date={dayjs().add(7, 'day').format('YYYY-MM-DD')} />
      <KVDatePicker {...field} mode="datetime" disabled />
      <View style={styles.row}>
        <View style={styles.half}>
          <KVDatePicker {...field} mode="time" minuteInterval={5} placeholder={t.from} />
        </View>
        <View style={styles.half}>
          <KVDatePicker {...field} mode="time" minuteInterval={5} isInputTime date={from} onDateChange={setFrom} />
        </View>
      </View>
      <KVDatePicker {...field} mode="datetime" meta={{ submitFailed: true, error: t.please_choose_this_image }} />
    </>
  )
}

const byDay: Record<string, Marking> = {}
for (const [days, course_title, is_swap = 0] of [
  [-2, 'Piano'],
  [0, '水彩入門班'],
  [0, 'Chess', 1],
  [3, 'Spanish'],
  [3, '水彩入門班', 1],
  [3, 'Drama'],
  [5, 'Yoga'],
] as const) {
  const start_date = dayjs().add(days, 'day').format('YYYY-MM-DD')
  byDay[start_date] = {
    selected: true,
    selectedColor: days < 0 ? COLORS.GREY_DANK : days ? COLORS.YELLOW_DARK : COLORS.GREEN,
    item: [...(byDay[start_date]?.item ?? []), { start_date, course_title, is_swap }],
  }
}

function Calendars({ isStudent }: { isStudent: boolean }) {
  const lang = useLanguage()
  const [day, setDay] = useState('')
  const accent = isStudent ? COLORS.ORANGE : COLORS.BLUE
  const theme = {
    arrowColor: accent,
    monthTextColor: accent,
    textMonthFontWeight: '700',
    textMonthFontSize: 16,
  } as const
  return (
    <>
      <KVCalendar lang={lang} firstDay={1} hideDayNames theme={theme} markedDates={byDay} />
      <KVCalendar
        lang={lang}
        monthFormat="MMMM yyyy"
        markedDates={{ [day]: { selected: true, selectedColor: COLORS.YELLOW } }}
        onDayPress={({ dateString }) => setDay(dateString)}
      />
    </>
  )
}

export const pickers: Section[] = [
  { title: 'Selects', Demo: Selects },
  { title: 'Dates', Demo: Dates },
  { title: 'Pictures', Demo: Pictures },
  { title: 'Calendars', Demo: Calendars, wide: true },
]

const styles = StyleSheet.create({
  middle: { alignSelf: 'center' },
  avatar: { width: 90, height: 90, borderRadius: 45 },
  question: { width: 18, height: 18, marginHorizontal: 3 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
})
