import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import type { StoredResume } from '@/screens/shared/resume/resumeDraft'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import { alertError } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { addAndEditCv } from '@/tasks'
import { EDIT_CV, type ADD_NEW_CV } from './modes'
import { useOwnResume } from './useOwnResume'

type Opening = { type: typeof ADD_NEW_CV } | (StoredResume & { id: string; type: typeof EDIT_CV })

/** Writes a new CV or changes one. */
export function EditResumeScreen({ route }: StaticScreenProps<{ params: Opening }>) {
  const { params } = route.params
  return params.type === EDIT_CV ? <StoredEditor id={params.id} /> : <Editor />
}

/** The CV as the server has it now: what was shown may be older than the last change, and would be written back. */
function StoredEditor({ id }: { id: string }) {
  const t = useStrings()
  const resume = useOwnResume(id, { once: true })
  return resume.answer ? <Editor stored={resume.answer} /> : <ScreenFrame title={t.edit_cv} from={resume} scroll />
}

function Editor({ stored }: { stored?: StoredResume }) {
  const t = useStrings()
  const navigation = useNavigation()
  const [save, loading] = useRequest(addAndEditCv, {
    success() {
      navigation.navigate(SCREENS.ManageCv)
      // Beneath a page that was opened meanwhile they are done with, too.
      navigation.forget(SCREENS.AddAndEditCV, SCREENS.MyCvDetail)
    },
    failure: alertError,
  })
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
