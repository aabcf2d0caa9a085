import { act, create } from 'react-test-renderer'
import { inEach, itemOf, missing, useField, useForm, useFormValue, type Form } from './index'

type Lesson = { day: string }
const start = { name: '', password: '', company: '', lessons: [{ day: '' }, { day: '2' }] as Lesson[] }

/** Draws a form, and tells which fields were drawn since it was last asked. */
async function draw(shown: ('name' | 'password' | 'company')[]) {
  const drawn: string[] = []
  const fields: Record<string, ReturnType<typeof useField<Record<string, string>, string>>> = {}
  const sent: (typeof start)[] = []
  let form!: ReturnType<typeof useForm<typeof start>>

  function Field<Name extends string>({
    of,
    name,
    as = name,
  }: {
    of: Form<Record<NoInfer<Name>, string>>
    name: Name
    as?: string
  }) {
    drawn.push(as)
    fields[as] = useField(of, name)
    return null
  }
  function Screen() {
    drawn.push('screen')
    form = useForm(start, {
      rules: values => [
        ...missing(values, { name: 'Name?', password: 'Password?', company: 'Company?' }),
        { field: 'password', wrong: values.password.length < 3, text: 'Too short' },
        { field: 'password', wrong: values.password === values.name, text: 'Too easy' },
        ...inEach('lessons', values.lessons, lesson => missing(lesson, { day: 'Day?' })),
      ],
      onSubmit: values => sent.push(values),
    })
    const lessons = useFormValue(form, values => values.lessons.map((_, at) => at))
    return (
      <>
        {shown.map(name => (
          <Field key={name} of={form} name={name} />
        ))}
        {lessons.map(at => (
          <Field key={at} of={itemOf(form, 'lessons', at)} name="day" as={`day ${at}`} />
        ))}
      </>
    )
  }
  await act(async () => void create(<Screen />))
  return {
    sent,
    type: (field: string, text: string) => act(async () => fields[field].input.onChange(text)),
    press: () => act(async () => form.submit()),
    form,
    errors: () => Object.fromEntries(Object.entries(fields).map(([name, { meta }]) => [name, meta.error])),
    drawn: () => drawn.splice(0),
  }
}

test('a key press draws its own field alone, also in a row of a list', async () => {
  const { type, drawn, form } = await draw(['name', 'password'])
  drawn()
  await type('name', 'Al')
  await type('day 1', '3')
  expect(drawn()).toEqual(['name', 'day 1'])
  expect(form.current()).toMatchObject({ name: 'Al', lessons: [{ day: '' }, { day: '3' }] })
})

test('errors wait for the first failed press, count for fields on screen only, and then follow the typing', async () => {
  const { type, press, errors, sent } = await draw(['name', 'password'])
  await type('name', 'Al')
  expect(errors()).toEqual({ name: undefined, password: undefined, 'day 0': undefined, 'day 1': undefined })
  await press()
  expect(errors()).toEqual({ name: undefined, password: 'Password?', 'day 0': 'Day?', 'day 1': undefined })
  await type('password', 'Al')
  await type('day 0', '1')
  expect(errors()).toMatchObject({ password: 'Too short', 'day 0': undefined })
  await type('name', 'Albert')
  await type('password', 'Albert')
  expect(errors()).toMatchObject({ password: 'Too easy' })
  await type('password', 'secret')
  expect(sent).toEqual([])
  await press()
  expect(sent).toEqual([{ name: 'Albert', password: 'secret', company: '', lessons: [{ day: '1' }, { day: '2' }] }])
})
