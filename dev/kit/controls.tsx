import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_SEARCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { CourseListCard, type ListedCourse } from '@/ui/CourseListCard'
import { HeartToggle } from '@/ui/HeartToggle'
import { KVBorderedInput } from '@/ui/KVBorderedInput'
import { KVButton } from '@/ui/KVButton'
import { KVCheckBox } from '@/ui/KVCheckBox'
import { KVCollapsibleRow } from '@/ui/KVCollapsibleRow'
import { KVCollapsibleWrapRow } from '@/ui/KVCollapsibleWrapRow'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVHeader } from '@/ui/KVHeader'
import { KVInputField } from '@/ui/KVInputField'
import { KVSectionTitle } from '@/ui/KVSectionTitle'
import { KVSelectItem } from '@/ui/KVSelectItem'
import { KVText } from '@/ui/KVText'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { StarRating } from '@/ui/StarRating'
import { course, districts } from './samples'
import type { Section } from './section'

const sizes = ['xx-small', 'x-small', '', 'small', 'other', 'normal', 'medium', 'medium-large', 'medium-x-large']

const Texts = () =>
  [...sizes, 'large', 'x-large', 'xx-large'].map(size => (
    <KVText key={size} size={size} numberOfLines={1}>
      {size || 'base'} 蔚研班 Kelvora
    </KVText>
  ))

function Buttons({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  return (
    <>
      <KVButton text={t.signUpNow} isStudent={isStudent} />
      <KVButton text={t.confirm} isStudent={isStudent} boldText disabled />
      <View style={styles.row}>
        <KVButton text={t.submit} customColorButton={COLORS.BLUE} height={40} />
        <View style={styles.narrow}>
          <KVButton text={t.my_class} isStudent={isStudent} />
        </View>
      </View>
    </>
  )
}

function Headers({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const update = (
    <KVText size="medium" style={{ color: isStudent ? COLORS.ORANGE : COLORS.BLUE }}>
      {t.update}
    </KVText>
  )
  const common = { isStudent, isShowBackIcon: true, showTitle: true, customBack: () => {} }
  return (
    <>
      <KVHeader
        {...common}
        headerTitle={t.my_profile}
        showHeaderRightAbsolute
        childOfHeaderRight={update}
        isShowShadow
      />
      <KVHeader {...common} headerTitle={t.transactions_in_progress} isShowShadow />
      <KVHeader {...common} headerTitle="Harbour Arts Academy 海港藝術書院 Courses" isShowShadow />
      <KVHeader
        {...common}
        headerTitle="Hong Kong International Institute of Music and Performing Arts Limited"
        isShowShadow
      />
      <View style={{ backgroundColor: isStudent ? COLORS.ORANGE : COLORS.BLUE }}>
        <KVHeader {...common} showTitle={false} isTransparentBackground />
      </View>
    </>
  )
}

function Marks() {
  const [checked, setChecked] = useState(true)
  return (
    <View style={styles.row}>
      <HeartToggle checked={checked} onPress={setChecked} />
      <HeartToggle checked={!checked} onPress={() => {}} />
      <HeartToggle checked onPress={() => {}} disabled />
      <StarRating star={3.5} />
    </View>
  )
}

function Cards() {
  const [liked, setLiked] = useState(false)
  const card = (index: number, data: Partial<ListedCourse>, status?: string) => (
    <CourseListCard
      data={{ ...course, is_faviour: liked, ...data }}
      index={index}
      courseClick={() => {}}
      favoriteClick={setLiked}
      status={status}
      status_name="接受報名"
      num_of_lession={10}
      star={3.5}
      total_reviewer={12}
    />
  )
  return (
    <>
      {card(0, { adjust_price: 640 })}
      {card(1, { course_type_id: '2' })}
      {card(2, { number_student_registration: 10, is_course_catalog: true, image: '' }, '2')}
    </>
  )
}

function Inputs({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const row = { isStudent, haveBorder: true, title: t.email, placeholder: t.email }
  return (
    <>
      <KVInputField {...row} />
      <KVInputField {...row} title={t.confirm_new_password} isRequired initValue="ching@example.org" />
      <KVInputField {...row} disable />
      <KVInputField {...row} title={t.course_fee_hkd} isRequired unit={t.perLesson} />
      <KVInputField {...row} title={t.self_introduce} multiline styleTextInput={styles.limited} />
      <KVInputField {...row} meta={{ submitFailed: true, error: t.please_input_email }} />
      <KVInputField {...row} showCustomError customError={t.service_not_available} />
      <KVInputField
        {...row}
        childIsImage
        iconLeft={IC_SEARCH}
        styleIconLeft={styles.icon}
        flexViewTitle={0.1}
        flexViewInput={0.85}
      />
      <KVBorderedInput haveBorder placeholder={t.swap_lesson_limited} flexViewInput={1} />
    </>
  )
}

function Choices() {
  const t = useStrings()
  const [chosen, setChosen] = useState<string[]>(['中環'])
  const item = (name: string) => ({
    itemName: name,
    checked: chosen.includes(name),
    onPress: (on: boolean) => setChosen(on ? [...chosen, name] : chosen.filter(other => other !== name)),
  })
  const colors = { checkedColor: COLORS.ORANGE, uncheckedColor: COLORS.GREY }
  const box = {
    isItemBox: true,
    borderWidth: 1,
    borderRadius: 5,
    borderCheckColor: COLORS.ORANGE,
    borderUnCheckColor: COLORS.GREY_DANK,
  }
  return (
    <>
      <View style={[styles.row, styles.chips]}>
        <KVCheckBox onChange={() => {}} checked />
        <KVCheckBox onChange={() => {}} />
      </View>
      <View style={styles.chips}>
        {[t.category, t.district, t.language].map((name, at) => (
          <KVCheckBox key={name} isRectangle {...colors} itemName={name} checked={at === 0} onChange={() => {}} />
        ))}
        <KVCheckBox isRectangle {...colors} itemName={t.time} disabled onChange={() => {}} />
        <KVCheckBox isRectangle {...colors} itemName={t.date} disabled checked onChange={() => {}} />
      </View>
      <KVCollapsibleWrapRow
        title="Hong Kong Island"
        numberOfSelect={chosen.length}
        view={districts.map(name => (
          <KVSelectItem
            key={name}
            is_ExpandCollapse
            CheckColor={COLORS.YELLOW_SEARCH}
            UncheckColor={COLORS.COLOR_LIGHT_GRAY}
            {...item(name)}
          />
        ))}
      />
      <KVCollapsibleRow title="九龍" numberOfSelect={0} view={<KVText>…</KVText>} />
      <KVSelectItem {...box} isStudent {...item('中環')} showMinPerClass="(2)" showMinPerClassColor={COLORS.ORANGE} />
      <KVSelectItem {...box} isStudent {...item('2026/08/01 (六) 10:00 - 11:30')} />
    </>
  )
}

function Titles({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const corners = { borderTopLeftRadius: 50, borderBottomRightRadius: 50 }
  const color = isStudent ? COLORS.ORANGE : COLORS.BLUE_DARK
  return (
    <>
      <KVSectionTitle
        text={t.information}
        textColor={color}
        bodyColor={COLORS.WHITE}
        bodyStyle={corners}
        isStudent={isStudent}
      />
      <KVSectionTitle
        text={t.tutorCV}
        textColor={color}
        bodyColor={COLORS.WHITE}
        bodyStyle={corners}
        isStudent={isStudent}
        isShowIconQuestion
      />
      <KVTitledBox styleContainer={styles.titled} titleHeader={t.details} child={<KVText>{t.remarks}</KVText>} />
      <KVTitledBox
        styleContainer={styles.titled}
        titleHeader={t.address}
        customHeaderColor="#82B268"
        customBodyColor={COLORS.WHITE}
        child={<KVText>{t.remarks}</KVText>}
      />
    </>
  )
}

export const controls: Section[] = [
  { title: 'Texts', Demo: Texts },
  { title: 'Buttons', Demo: Buttons },
  { title: 'Headers', Demo: Headers, wide: true },
  { title: 'Marks', Demo: Marks },
  { title: 'Cards', Demo: Cards, wide: true },
  { title: 'Inputs', Demo: Inputs },
  { title: 'Choices', Demo: Choices, wide: true },
  { title: 'Titles', Demo: Titles },
  { title: 'Empty', Demo: () => <KVEmptyView style={{ flex: 0, height: 100 }} bgc={COLORS.GREY} />, wide: true },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 },
  narrow: { width: 160 },
  limited: { maxHeight: 90 },
  icon: { width: 20, height: 20 },
  titled: { marginTop: 18, marginLeft: 10 },
})
