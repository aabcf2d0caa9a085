import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { passwordDigest } from '@/api/passwordDigest'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { FormRefusal } from '@/screens/shared/form/FormRefusal'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { missing, useForm } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { updatePassword } from '@/tasks'
import { useSaved } from './useSaved'

const untouched = { current_password: '', new_password: '', confirm_new_password: '' }
const isShort = (password: string) => password.length < 8

/** Changes the password of the side that opened it. */
export function EditPasswordScreen(_: StaticScreenProps<{ params: { type: RoleCode } }>) {
  const t = useStrings()

  const form = useForm(untouched, {
    rules: values => [
      ...missing(values, {
        current_password: t.please_input_current_password,
        new_password: t.please_input_new_password,
        confirm_new_password: t.please_input_confirm_new_password,
      }),
      {
        field: 'confirm_new_password',
        wrong: !!values.new_password && values.new_password !== values.confirm_new_password,
        text: t.new_password_and_confirmation_password_do_not_match,
      },
      { field: 'new_password', wrong: isShort(values.new_password), text: t.min_password_8_characters },
      { field: 'confirm_new_password', wrong: isShort(values.confirm_new_password), text: t.min_password_8_characters },
    ],
    onSubmit: ({ current_password, new_password }) =>
      save({ current_password: passwordDigest(current_password), new_password: passwordDigest(new_password) }),
  })
  const [save, loading] = useRequest(updatePassword, {
    success: useSaved(),
    failure: form.refuse,
  })

  return (
    <ScreenFrame
      title={t.edit_password}
      action={{ text: t.update, onPress: form.submit, testID: 'btnUpdate' }}
      loading={loading}
      scroll
      contentStyle={styles.form}
    >
      <FormRows
        form={form}
        rows={[
          { name: 'current_password', label: t.current_password, kind: 'password' },
          { name: 'new_password', label: t.new_password, kind: 'newPassword' },
          { name: 'confirm_new_password', label: t.confirm_new_password, kind: 'newPassword' },
        ]}
      />
      <FormRefusal form={form} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ form: { padding: 10 } })
