import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useGenders } from '@/screens/shared/form/useGenders'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListResumes } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { ADD_NEW_CV } from './modes'
import { ResumeCard } from './ResumeCard'
import { useShareResume } from './useShareResume'

/** A tutor's own CVs, one for each field that they teach. */
export function ResumesScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const { resumes: held } = useSlice('getListResumes')
  const resumes = useAnswer(getListResumes, {}, { held })
  const { nameOf } = useGenders({ quiet: true })
  const share = useShareResume()

  return (
    <ScreenFrame title={t.manageMyCV}>
      <RefreshingList
        from={resumes}
        contentContainerStyle={styles.list}
        row={(resume, position) => (
          <ResumeCard
            resume={resume}
            gender={nameOf(resume.gender)}
            position={position}
            onPress={() => navigation.navigate(SCREENS.MyCvDetail, { params: resume })}
            onShare={() => share(resume.id)}
          />
        )}
      />
      <View style={styles.footer}>
        <KVButton
          {...testIdProps('btnAddNewCV')}
          text={t.add_new_cv}
          customColorButton={COLORS.BLUE}
          onPress={() => navigation.navigate(SCREENS.AddAndEditCV, { params: { type: ADD_NEW_CV } })}
        />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: 10 },
  footer: { padding: 10 },
})
