import { AppRegistry } from 'react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { ENG } from '@/app/constants/codes'
import { FormRows } from '@/screens/shared/form/FormRows'
import { missing, useForm } from '@/state/form'
import { KVButton } from '@/ui/KVButton'
import { KVScrollView } from '@/ui/KVScrollView'

const names = Array.from({ length: 50 }, (_, position) => `field ${position}`)
const texts = Object.fromEntries(names.map(name => [name, 'Please fill it in']))
const choices = ['1', '2', '3'].map(value => ({ label: value, value }))
const rows = names.map((name, position) =>
  position % 3 ? { name, label: name } : ({ name, label: name, kind: 'choice', choices } as const),
)

/** Fifty fields after a failed press, so that all are checked with every letter. */
function Form() {
  const form = useForm(Object.fromEntries(names.map(name => [name, ''])), {
    rules: values => missing(values, texts),
    onSubmit: () => {},
  })
  return (
    <KVScrollView>
      <KVButton text="Send" onPress={form.submit} />
      <FormRows form={form} rows={rows} />
    </KVScrollView>
  )
}
const store = createStore(() => ({ i18n: { lang: ENG } }))
const Page = () => (
  <Provider store={store}>
    <Form />
  </Provider>
)

AppRegistry.registerComponent('Form', () => Page)
AppRegistry.runApplication('Form', { rootTag: document.getElementById('root') })
