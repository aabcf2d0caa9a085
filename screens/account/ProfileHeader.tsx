import type { ReactNode } from 'react'
import { Image, ImageBackground, StyleSheet, View } from 'react-native'
import { BG_PROFILE_STUDENT, BG_PROFILE_TEACHER, IC_SETTING } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRole } from '@/state/roles'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { Avatar } from './Avatar'
import { ReferralCode } from './ReferralCode'
import { useProfile } from './useProfile'

const sides = {
  student: { background: BG_PROFILE_STUDENT, avatar: 140, settings: SCREENS.SettingStudent },
  teacher: { background: BG_PROFILE_TEACHER, avatar: 135, settings: SCREENS.SettingTeacher },
} as const

/** Who is signed in. `children` name the member. */
export function ProfileHeader({ onEdit, children }: { onEdit: () => void; children: ReactNode }) {
  const t = useStrings()
  const side = sides[useRole().name]
  const navigation = useNavigation()
  const { profile, member } = useProfile()
  return (
    <ImageBackground source={side.background} style={styles.header}>
      <View style={styles.about}>
        {children}
        {!!member?.referral_code && <ReferralCode code={member.referral_code} />}
      </View>
      <KVTouchable accessibilityLabel={t.my_profile} onPress={onEdit}>
        <Avatar pictures={profile.MemberImage} size={side.avatar} />
      </KVTouchable>
      <KVTouchable
        accessibilityLabel={t.setting}
        {...testIdProps('btnSetting')}
        style={styles.settings}
        onPress={() => navigation.navigate(side.settings, { params: profile })}
      >
        <Image source={IC_SETTING} style={styles.gear} />
      </KVTouchable>
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    height: 240,
    paddingTop: 30,
    paddingHorizontal: 20,
  },
  about: { flex: 1, gap: 10 },
  settings: { position: 'absolute', top: 0, right: 0, padding: 14 },
  gear: { width: 26, height: 26 },
})
