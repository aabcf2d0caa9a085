import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { showAlert } from '@/state/alerts'
import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import type { StoredResume } from '@/screens/shared/resume/resumeDraft'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRequest } from '@/state/useRequest'
import { addAndEditCv } from '@/tasks'
import { EDIT_CV, type ADD_NEW_CV } from './modes'

type Opening = { type: typeof ADD_NEW_CV } | (StoredResume & { type: typeof EDIT_CV })

/** Writes a new CV or changes one. */
export function EditResumeScreen({ route }: StaticScreenProps<{ params: Opening }>) {
  const t = useStrings()
  const navigation = useNavigation()
  const [save, loading] = useRequest(addAndEditCv, {
    success: () => navigation.navigate(SCREENS.ManageCv),
    failure: showAlert,
  })
  const { params } = route.params
  const stored = params.type === EDIT_CV ? params : undefined

  return (
    <ScreenFrame title={stored ? t.edit_cv : t.add_new_cv} loading={loading} scroll>
      <ResumeEditor
        stored={stored}
        named
        button={stored ? t.update_cv : t.add_new_cv}
        onSave={resume => save({ ...resume, resume_id: stored?.id ?? '' })}
      />
    </ScreenFrame>
  )
}
