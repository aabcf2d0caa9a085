import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import type { MemberProfile } from '@/api/records'
import * as images from '@/app/constants/images'
import { currentVersion } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { TermsSheet } from '@/screens/shared/form/TermsSheet'
import { useTerms } from '@/screens/shared/form/useTerms'
import { useRole } from '@/state/roles'
import { MenuScreen } from './MenuScreen'

const sides = {
  student: {
    terms: 'studentSettings',
    languageIcon: images.IC_LANGUAGE_SETTING_STUDENT,
    termsIcon: images.IC_TERMS_AND_CONDITIONS_SETTING_STUDENT,
  },
  teacher: {
    terms: 'teacherSettings',
    languageIcon: images.IC_LANGUAGE_SETTING_TEACHER,
    termsIcon: images.IC_TERMS_AND_CONDITIONS_SETTING_TEACHER,
  },
} as const

/** Gets the member's profile, and hands it on to the screens that change it. */
export function SettingsScreen({ route }: StaticScreenProps<{ params: MemberProfile }>) {
  const t = useStrings()
  const role = useRole()
  const side = sides[role.name]
  const navigation = useNavigation()
  const [terms] = useTerms(side.terms)
  const [isReading, setReading] = useState(false)

  const profile = { params: { type: role.type, ...route.params.params } }
  const ofSide = {
    student: [
      {
        text: t.my_preferences,
        icon: 'switch',
        testID: 'btnMyReferences',
        onPress: () => navigation.navigate(SCREENS.EditFavour, profile),
      },
      {
        text: t.notificationSettings,
        icon: images.IC_NOTIFY_PROFILE_STUDENT,
        testID: 'btnNotification',
        onPress: () => navigation.navigate(SCREENS.NotificationSettingsStudent),
      },
    ],
    teacher: [
      {
        text: t.notificationSettings,
        icon: images.IC_NOTIFY_SETTING_TEACHER,
        testID: 'btnNotification',
        onPress: () => navigation.navigate(SCREENS.NotificationSettingsTeacher),
      },
      {
        text: t.paymentMethod,
        icon: images.IC_PAYMENT_METHOD_SETTING_TEACHER,
        testID: 'btnPayment',
        onPress: () => navigation.navigate(SCREENS.PaymentMethodTeacher),
      },
    ],
  } as const
  return (
    <MenuScreen
      title={t.setting}
      rows={[
        {
          text: t.my_profile,
          icon: 'user',
          testID: 'btnMyProfile',
          onPress: () => navigation.navigate(SCREENS.EditProfile, profile),
        },
        {
          text: t.edit_password,
          icon: 'key',
          testID: 'btnEditPassword',
          onPress: () => navigation.navigate(SCREENS.EditPassword, profile),
        },
        ...ofSide[role.name],
        {
          text: t.language,
          icon: side.languageIcon,
          testID: 'btnLanguage',
          onPress: () => navigation.navigate(SCREENS.Language, { params: { isStudent: role.isStudent } }),
        },
        {
          text: t.termsAndConditions,
          icon: side.termsIcon,
          testID: 'btnTermCondition',
          onPress: () => setReading(true),
        },
        { text: `${t.version} ${currentVersion}` },
      ]}
    >
      <TermsSheet terms={terms} visible={isReading} onClose={() => setReading(false)} />
    </MenuScreen>
  )
}
