import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { ResumeEditor } from '@/screens/shared/resume/ResumeEditor'
import type { StoredResume } from '@/screens/shared/resume/resumeDraft'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { addAndEditCv } from '@/tasks/money'
import { EDIT_CV, type ADD_NEW_CV } from './modes'

type Opening = { type: typeof ADD_NEW_CV } | (StoredResume & { type: typeof EDIT_CV })

/** Writes a new CV or changes one. What follows a save, or its failure, is the same wherever it is sent from. */
export function EditResumeScreen({ route }: StaticScreenProps<{ params: Opening }>) {
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const { loading } = useSlice('addAndEditCv')
  const save = useRequest(addAndEditCv)
  const { params } = route.params
  const stored = params.type === EDIT_CV ? params : undefined

  return (
    <ScreenFrame title={stored ? t.edit_cv : t.add_new_cv} loading={loading} scroll>
      <ResumeEditor
        stored={stored}
        named
        button={stored ? t.update_cv : t.add_new_cv}
        onSave={resume => save({ ...base(type), ...resume, resume_id: stored?.id ?? '' }, type)}
      />
    </ScreenFrame>
  )
}
