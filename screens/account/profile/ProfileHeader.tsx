import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TYPE_AVATAR } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_SETTING } from '@/app/constants/images'
import { findAspectRatio } from '@/app/constants/pictures'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { Portrait } from '@/screens/shared/Portrait'
import { useRole } from '@/state/roles'
import { Backdrop } from '@/ui/Backdrop'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ReferralCode } from './ReferralCode'
import { useProfile } from './useProfile'

const sides = {
  student: { avatar: 140, settings: SCREENS.SettingStudent },
  teacher: { avatar: 135, settings: SCREENS.SettingTeacher },
} as const

const RING = 3

/** Who is signed in. `children` name the member. */
export function ProfileHeader({ onEdit, children }: { onEdit: () => void; children: ReactNode }) {
  const t = useStrings()
  const { name } = useRole()
  const side = sides[name]
  const navigation = useNavigation()
  const { profile, member } = useProfile()
  return (
    <Backdrop picture={`${name}Profile`} style={styles.header}>
      <View style={styles.about}>
        {children}
        {!!member?.referral_code && <ReferralCode code={member.referral_code} />}
      </View>
      <KVTouchable accessibilityLabel={t.my_profile} style={styles.avatar} onPress={onEdit}>
        <Portrait path={findAspectRatio(profile.MemberImage, TYPE_AVATAR)} size={side.avatar - 2 * RING} />
      </KVTouchable>
      <KVTouchable
        accessibilityLabel={t.setting}
        {...testIdProps('btnSetting')}
        style={styles.settings}
        onPress={() => navigation.navigate(side.settings, { params: profile })}
      >
        <Image source={IC_SETTING} style={styles.gear} />
      </KVTouchable>
    </Backdrop>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    minHeight: 240,
    paddingTop: 30,
    paddingBottom: 10,
    paddingHorizontal: 16,
  },
  about: { flex: 1, gap: 10 },
  avatar: { borderWidth: RING, borderRadius: 999, borderColor: COLORS.WHITE, backgroundColor: COLORS.WHITE },
  settings: { position: 'absolute', top: 0, right: 0, padding: 14 },
  gear: { width: 26, height: 26 },
})
