import { View } from 'react-native'
import { useStrings } from '@/app/i18n'
import { ConsentLine, useConsent } from '@/screens/shared/form/ConsentLine'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { inEach, itemOf, missing, useForm, useFormValue, type Form } from '@/state/form'
import { KVButton } from '@/ui/KVButton'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { districts } from './samples'

const genders = [
  { label: '女', value: 1 },
  { label: '男', value: 2 },
]
const terms = ['One', 'Two'].map(title => ({ title, content: `<p>${title}</p>` }))
const places = districts.map(name => ({ label: name, value: name }))

type Lesson = { id: number; place: string; vacancy: string }
const lesson = (id: number): Lesson => ({ id, place: '', vacancy: '' })
const start = {
  email: '',
  password: '',
  phone: '',
  price: '300',
  date: '',
  gender: '',
  languages: '2,1',
  description: '',
  lessons: [lesson(0), lesson(1)],
}

function LessonCard({ form, position }: { form: Form<Lesson>; position: number }) {
  const t = useStrings()
  const rows = [
    { name: 'place', label: t.district, kind: 'choice', choices: places },
    { name: 'vacancy', label: t.noOfStudent, kind: 'number', unit: t.perLesson },
  ] as const
  return <KVTitledBox titleHeader={`${t.lesson} ${position + 1}`} child={<FormRows form={form} rows={rows} />} />
}

/** Rows of every kind, and a list whose rows have fields of their own. */
export function FormFrame({ close }: { close: () => void }) {
  const t = useStrings()
  const form = useForm(start, {
    rules: values => [
      ...missing(values, {
        email: t.please_input_email,
        date: t.please_choose_date,
        gender: t.gender,
        description: t.description,
      }),
      { field: 'phone', wrong: values.phone.length < 8, text: t.please_input_8_digit_phone_number },
      ...inEach('lessons', values.lessons, row => missing(row, { place: t.please_choose_district })),
    ],
    onSubmit: () => isGiven() && close(),
  })
  const { isGiven, consent } = useConsent()
  const lessons = useFormValue(form, values => values.lessons.map(({ id }) => id))
  const add = () => form.change({ lessons: [...form.current().lessons, lesson(lessons.length)] })
  return (
    <ScreenFrame title={t.edit_password} back={close} action={{ text: t.update, onPress: form.submit }} scroll>
      <View style={{ gap: 30, padding: 15 }}>
        <FormRows
          form={form}
          rows={[
            { name: 'email', label: t.email, kind: 'email', required: true },
            { name: 'password', label: t.password, kind: 'password' },
            { name: 'phone', label: t.phone_number, kind: 'phone' },
            { name: 'price', label: t.course_fee_hkd, kind: 'digits', readOnly: true },
            { name: 'date', label: t.date_start, kind: 'date', required: true },
            { name: 'gender', label: t.gender, kind: 'choice', choices: genders },
            { name: 'languages', label: t.language, kind: 'choices', choices: genders },
            { name: 'description', label: t.description, lines: 4 },
          ]}
        />
        {lessons.map((id, position) => (
          <LessonCard key={id} form={itemOf(form, 'lessons', position)} position={position} />
        ))}
        <ConsentLine
          consent={consent}
          sentence={t.agreeToRegister}
          terms={terms}
          error={t.please_accept_terms_and_privacy_policy}
        />
        <KVButton text={t.add_new_lesson} onPress={add} />
      </View>
    </ScreenFrame>
  )
}
