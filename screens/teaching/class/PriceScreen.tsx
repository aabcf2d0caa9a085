import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { TeacherClassDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { amountOf, checkNull } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { showAlert } from '@/state/alerts'
import { useForm } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { adjustPriceTeacher } from '@/tasks'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { takenPlaces } from '../form/listing'

/** Lowers the price of a class, which the marketplace promotes in return. */
export function PriceScreen({ route }: StaticScreenProps<{ params: TeacherClassDetail }>) {
  const { params: detail } = route.params
  const { Course: course, CourseClass: classes } = detail
  const { id: course_class_id, code, vacancy } = classes[0]
  const t = useStrings()
  const navigation = useNavigation()
  const tellThen = useTellThen()

  const price = amountOf(course.price)
  const form = useForm(
    { adjust_price: '' },
    {
      rules: ({ adjust_price: typed }) => [
        { field: 'adjust_price', wrong: Number.isNaN(parseFloat(typed)), text: t.please_input_price },
        { field: 'adjust_price', wrong: parseFloat(typed) >= price, text: t.price_change },
      ],
      onSubmit({ adjust_price: typed }) {
        // Somebody has begun to type cents.
        adjust({ adjust_price: typed.replace(/\.$/, ''), course_id: course.id, course_class_id })
      },
    },
  )
  const [adjust, loading] = useRequest(adjustPriceTeacher, {
    success: () => navigation.replace(SCREENS.AdjustPriceSuccessTeacher),
    failure: showAlert,
    // The page of the class asks again, and offers this only if it wasn't done.
    unanswered: cause => tellThen(cause, navigation.goBack),
  })

  const facts = [
    { title: t.vacancy, value: `${takenPlaces(detail)} / ${vacancy}` },
    { title: t.original_price, value: course.price },
  ]
  return (
    <ScreenFrame title={course.course_title} loading={loading} scroll contentStyle={styles.page}>
      <KVText size="small" numberOfLines={3} style={styles.slogan}>
        {t.adjust_promotion}
      </KVText>
      <View style={styles.box}>
        <View style={styles.row}>
          <CoursePicture images={course.image} style={styles.left} />
          <View style={styles.right}>
            <KVText size="normal" numberOfLines={3}>
              {course.course_title}
            </KVText>
            <KVText>{code}</KVText>
          </View>
        </View>
        {facts.map(({ title, value }) => (
          <View key={title} style={styles.row}>
            <KVText size="small" style={[styles.left, styles.title]}>
              {title}
            </KVText>
            <KVText style={styles.right}>{value}</KVText>
          </View>
        ))}
      </View>
      {!checkNull(course.price) && (
        <>
          <FormRows
            form={form}
            rows={[
              {
                name: 'adjust_price',
                kind: 'amount',
                required: true,
                label: t.promotion_price,
                placeholder: t.please_input_adjust_price,
                testID: 'txtAdjustPrice',
              },
            ]}
          />
          <KVButton
            {...testIdProps('btnConfirm')}
            text={t.button_confirm}
            customColorButton={COLORS.BLUE}
            onPress={form.submit}
          />
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 15 },
  slogan: { textAlign: 'center' },
  box: { gap: 10, padding: 10, borderWidth: 2, borderColor: COLORS.BLUE, borderRadius: 5 },
  row: { flexDirection: 'row', gap: 10 },
  left: { width: '40%' },
  right: { flex: 1, gap: 5 },
  title: { fontWeight: '600', color: COLORS.BLUE },
})
