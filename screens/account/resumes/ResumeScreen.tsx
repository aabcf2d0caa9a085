import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { Resume } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { Portrait } from '@/screens/shared/Portrait'
import { ResumeBody } from '@/screens/shared/resume/ResumeBody'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useGenders } from '@/screens/shared/form/useGenders'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getResumeDetail } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVTouchable } from '@/ui/KVTouchable'
import { EDIT_CV } from './modes'
import { ShareLabel } from './ShareLabel'
import { useShareResume } from './useShareResume'

/** One of the tutor's own CVs. It can be changed once all of it has come, so that a save loses nothing. */
export function ResumeScreen({ route }: StaticScreenProps<{ params: Resume }>) {
  const { params: listed } = route.params
  const t = useStrings()
  const navigation = useNavigation()
  const { answer: detail, loading, reload } = useAnswer(getResumeDetail, { resume_id: listed.id })
  const { nameOf } = useGenders({ quiet: true })
  const share = useShareResume()
  const resume = { ...detail, ...listed }

  return (
    <ScreenFrame
      title={listed.name}
      right={<ShareLabel testID="btnShareCV" onPress={() => share(listed.id)} />}
      loading={loading}
      scroll
      reload={reload}
    >
      <View style={styles.head}>
        <Portrait path={detail?.resume_image_path} size={140} />
        {detail && (
          <KVTouchable
            testID="btnEditCV"
            accessibilityLabel={t.edit_cv}
            hitSlop={10}
            style={styles.edit}
            onPress={() => navigation.navigate(SCREENS.AddAndEditCV, { params: { ...resume, type: EDIT_CV } })}
          >
            <Icon name="edit" size={24} color={COLORS.BLUE} />
          </KVTouchable>
        )}
      </View>
      <ResumeBody resume={resume} name={listed.teacher_name} gender={nameOf(listed.gender)} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingVertical: 15 },
  edit: { position: 'absolute', top: 15, right: 15 },
})
