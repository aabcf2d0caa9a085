import { StyleSheet, View } from 'react-native'
import { checkNull, isSameId, validateEmail } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { FormField } from '@/screens/shared/form/FormField'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { together } from '@/screens/shared/page/together'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { alertError } from '@/state/alerts'
import { useForm, useFormValue } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getCourseCategoryCreateCourse, getListRegion, submitForm, withDistricts } from '@/tasks'
import { FieldError } from '@/ui/FieldError'
import { KVButton } from '@/ui/KVButton'
import { KVMultiImagePicker } from '@/ui/KVMultiImagePicker'
import { testIdProps } from '@/ui/testIdProps'
import { fields } from './fields'

const lessonCounts = Array.from({ length: 20 }, (_, index) => ({ value: index + 1, label: String(index + 1) }))
const untouched = {
  school_title: '',
  region_id: '',
  district_id: '',
  address: '',
  course_title: '',
  course_category_id: '',
  phone: '',
  email: '',
  date_start: '',
  no_of_lession: '',
  picture: [] as PickedPicture[],
}

/** A student tells the marketplace of a class. */
export function CourseRequestScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const { listRegion } = useSlice('getListRegion')
  const { courseCategoriesCreateCourse } = useSlice('getCourseCategory')
  const regions = useAnswer(getListRegion, withDistricts, { held: listRegion })
  const categories = useAnswer(getCourseCategoryCreateCourse, {}, { held: courseCategoriesCreateCourse })
  const lists = together(regions, categories)

  const form = useForm(untouched, {
    rules(values) {
      const rules = [
        ...fields.map(({ name, asks }) => ({ field: name, wrong: checkNull(values[name]), text: t[asks] })),
        { field: 'email' as const, wrong: !validateEmail(values.email), text: t.invalid_email_format },
      ]
      // Pictures are asked for last.
      const lacksPicture = !values.picture.length && !rules.some(({ wrong }) => wrong)
      return [...rules, { field: 'picture', wrong: lacksPicture, text: t.please_choose_a_image }]
    },
    onSubmit: ({ no_of_lession, ...told }) =>
      send({ ...told, no_of_lession: Number(no_of_lession), number_pic: told.picture.length }),
  })
  const [send, isSending] = useRequest(submitForm, {
    success: () => navigation.replace(SCREENS.SubmitFormSuccess),
    failure: alertError,
  })
  const region = useFormValue(form, ({ region_id }) => regions.answer?.find(({ id }) => isSameId(id, region_id)))
  const choices = {
    region_id: regions.answer,
    // The first one stands for the whole region.
    district_id: region?.child.slice(1),
    course_category_id: categories.answer,
    no_of_lession: lessonCounts,
  }

  return (
    <ScreenFrame
      title={t.submitForm}
      loading={lists.loading || isSending}
      scroll
      reload={lists.reload}
      contentStyle={styles.page}
    >
      <FormRows
        form={form}
        rows={fields.map(({ name, kind, label, testID }) => {
          const common = { name, label: t[label], required: true, testID }
          if (kind !== 'choice') return { ...common, kind }
          const onChange = name === 'region_id' ? () => form.change({ district_id: '' }) : undefined
          return { ...common, kind, choices: choices[name] ?? [], onChange }
        })}
      />
      <FormField form={form} name="picture">
        {({ input, meta }) => (
          <View>
            <KVMultiImagePicker
              maxImage={2}
              text={t.addPhoto}
              isCustomCrop
              aspectRatioConfig="16_9"
              addMarginRight
              onImageResult={input.onChange}
            />
            <FieldError meta={meta} />
          </View>
        )}
      </FormField>
      <KVButton isStudent {...testIdProps('btnSubmit')} text={t.submitForm} onPress={form.submit} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { gap: 10, padding: 10 } })
