import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CourseType, Numeric } from '@/api/records'
import { ALL_LESSONS, ONE_LESSON } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { together } from '@/screens/shared/page/together'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useSlice } from '@/state/useSlice'
import { getCourseTypeAndPriceById, getListCourseType } from '@/tasks'
import { Appearing } from '@/ui/Appearing'
import { KVButton } from '@/ui/KVButton'
import { KVStepIndicator } from '@/ui/KVStepIndicator'
import { KVText } from '@/ui/KVText'
import { SelectPicker } from '@/ui/SelectPicker'
import { testIdProps } from '@/ui/testIdProps'
import { PlansToUse } from '../PlansToUse'
import { showHelp } from '../showHelp'
import { useFreePlan } from '../useFreePlan'
import { kindOf } from './courseKinds'
import { CourseTypeRow } from './CourseTypeRow'

const returnHere = { screen: 'CreateCourse' } as const

type Opening = { isFirstPage?: boolean } | undefined

/** The first step to a new course: its type, and how many lessons it has. */
export function CourseTypeScreen({ route }: StaticScreenProps<Opening>) {
  const isTab = !!route.params?.isFirstPage
  const t = useStrings()
  useMembersOnly(returnHere)
  const { courseTypes: held } = useSlice('getListCourseType')
  const types = useAnswer(getListCourseType, {}, { held })
  const { listForFree, loading } = useFreePlan({ isTab })
  const [pressed, setPressed] = useState<CourseType>()
  const [lessons, setLessons] = useState<Numeric>('')
  const prices = useAnswer(getCourseTypeAndPriceById, pressed && { course_type_id: pressed })
  // A type whose numbers couldn't be had isn't chosen: the next press asks for them again.
  const chosen = prices.cause ? undefined : pressed

  const choose = (id: CourseType) => {
    if (id === pressed) return void prices.need()
    setPressed(id)
    setLessons('')
  }
  // Lessons that are only taken together are two at least.
  const counts = prices.answer?.table_price.slice(chosen === ALL_LESSONS ? 1 : 0)

  return (
    <ScreenFrame
      title={t.class_creation}
      back={!isTab}
      loading={loading || prices.loading || (types.loading && !types.answer)}
      scroll
      reload={together(types, prices).reload}
      contentStyle={styles.page}
    >
      <KVStepIndicator labels={[t.information, t.post_a_course]} currentPosition={0} />
      <PlansToUse />
      <SectionHeading text={t.setupYourCourse} />
      <View role="radiogroup">
        {types.answer
          // A single lesson is one of several to choose from, of which there is one.
          ?.filter(({ id }) => id !== ONE_LESSON)
          .map(({ id }, position) => (
            <CourseTypeRow
              key={id}
              testID={`radCourseTypesItem${position}`}
              name={t[kindOf(id).name]}
              checked={id === chosen}
              onPress={() => choose(id)}
              onQuestion={() => showHelp('', t[kindOf(id).explanation])}
            />
          ))}
      </View>
      {chosen && (
        <Appearing key={chosen} style={styles.count}>
          <KVText size="large" style={styles.question}>
            {t[kindOf(chosen).question]}
          </KVText>
          <SelectPicker
            showBorder
            addPaddingLeft
            testID="sltTimeSlots"
            accessibilityLabel={t[kindOf(chosen).question]}
            placeholder={t.select}
            data={counts}
            initValue={lessons}
            onValueChange={setLessons}
          />
        </Appearing>
      )}
      {chosen && Number(lessons) > 0 && (
        <Appearing>
          <KVButton
            {...testIdProps('btnCreateNow')}
            boldText
            text={t.createNow}
            customColorButton={COLORS.BLUE}
            onPress={() => listForFree({ course_type_id: chosen }, lessons)}
          />
        </Appearing>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 10, paddingBottom: ABOVE_HOME_ICON },
  count: { gap: 15 },
  question: { color: COLORS.BLUE, fontWeight: 'bold' },
})
