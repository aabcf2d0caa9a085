import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'
import type { MemberProfile, MemberRole } from '@/api/records'
import { TYPE_AVATAR } from '@/app/constants/codes'
import { findAspectRatio } from '@/app/constants/pictures'
import { useStrings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { FormRows } from '@/screens/shared/form/FormRows'
import { PortraitPicker } from '@/screens/shared/form/PortraitPicker'
import { useGenders } from '@/screens/shared/form/useGenders'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useForm } from '@/state/form'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { updateProfile } from '@/tasks'
import { useToday } from '@/ui/useClock'
import { profileFields, profileRules } from './profileRules'
import { useSaved } from './useSaved'

type Props = { member: Partial<MemberRole>; images: MemberProfile['MemberImage'] }

export function ProfileForm({ member, images }: Props) {
  const t = useStrings()
  const role = useRole()
  const today = useToday()
  const { student } = useSlice('auth')
  const { genders, loading } = useGenders()
  const isCompany = member.teacher_type === '1'
  const mayGiveEmail = role.isStudent && !!student && !student.email

  const form = useForm(
    { ...profileFields(member), picture: [] as PickedPicture[] },
    {
      rules: values => profileRules(values, member, t),
      onSubmit: values => save(values),
    },
  )
  const [save, saving] = useRequest(updateProfile, {
    success: useSaved(),
    failure: showAlert,
    lost: () => showAlert(t.section_expired),
  })

  return (
    <ScreenFrame
      title={t.my_profile}
      action={{ text: t.update, onPress: form.submit, testID: 'btnUpdate' }}
      loading={saving || loading}
      scroll
      contentStyle={styles.page}
    >
      <PortraitPicker form={form} path={findAspectRatio(images, TYPE_AVATAR)} caption={t.update_profile_picture} />
      <FormRows
        form={form}
        rows={[
          { name: 'last_name', label: isCompany ? t.company_name : t.englishFullName },
          { name: 'first_name', label: isCompany ? t.contact_person_name : t.chineseFullName },
          { name: 'phone', label: t.mobile, kind: 'phone' },
          { name: 'email', label: t.email, kind: 'email', readOnly: !mayGiveEmail },
          { name: 'gender', label: t.gender, kind: 'choice', choices: genders },
          {
            name: 'dob',
            label: t.birthday,
            kind: 'date',
            placeholder: t.select,
            formatDate: 'YYYY/MM/DD',
            maxDate: dayjs(today).toDate(),
          },
        ]}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { gap: 20, padding: 10, paddingTop: 20 } })
