import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { Resume, ResumeDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useGenders } from '@/screens/shared/form/useGenders'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { Portrait } from '@/screens/shared/Portrait'
import { Icon } from '@/ui/Icon'
import { KVTouchable } from '@/ui/KVTouchable'
import { EDIT_CV } from './modes'
import { OwnResumeBody } from './OwnResumeBody'
import { ShareLabel } from './ShareLabel'
import { useOwnResume } from './useOwnResume'
import { useShareResume } from './useShareResume'

/** One of the tutor's own CVs. What the list has told of it shows until the rest has come. */
export function ResumeScreen({ route }: StaticScreenProps<{ params: Resume }>) {
  const { params: listed } = route.params
  const t = useStrings()
  const navigation = useNavigation()
  const { row = listed, detail, loading, reload } = useOwnResume(listed.id)
  const { nameOf } = useGenders({ quiet: true })
  const share = useShareResume()
  const resume: Resume & Partial<ResumeDetail> = { ...detail, ...row }

  return (
    <ScreenFrame
      title={resume.name}
      right={<ShareLabel testID="btnShareCV" onPress={() => share(listed.id)} />}
      loading={loading}
      scroll
      reload={reload}
    >
      <View style={styles.head}>
        <KVTouchable
          testID="btnEditCV"
          accessibilityLabel={t.edit_cv}
          hitSlop={10}
          style={styles.edit}
          onPress={() => navigation.navigate(SCREENS.AddAndEditCV, { params: { ...resume, type: EDIT_CV } })}
        >
          <Icon name="edit" size={24} color={COLORS.BLUE} />
        </KVTouchable>
        <Portrait path={resume.resume_image_path} size={120} />
      </View>
      <OwnResumeBody resume={resume} gender={nameOf(resume.gender)} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingVertical: 15 },
  edit: { alignSelf: 'flex-end', paddingHorizontal: 15 },
})
