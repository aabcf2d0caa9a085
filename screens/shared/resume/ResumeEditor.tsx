import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { inEach, missing, useForm } from '@/state/form'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { testIdProps } from '@/ui/testIdProps'
import { FormRows } from '../form/FormRows'
import { PortraitPicker } from '../form/PortraitPicker'
import { useGenders } from '../form/useGenders'
import { resumeDraft, writtenResume, type StoredResume, type WrittenResume } from './resumeDraft'
import { ResumeLists } from './ResumeLists'

type Props = {
  /** The CV to change; otherwise a new one is written. */
  stored?: StoredResume
  /** Asks for a name, by which the tutor tells one CV from the others. */
  named?: boolean
  /** Somebody who only registers may have taught nobody yet. */
  needsExperience?: boolean
  button: string
  /** Gets the CV as the server takes it. */
  onSave: (resume: WrittenResume) => void
}

/** Writes a tutor's CV. It fills the scrolling part of a teacher's screen, alone or below other things. */
export function ResumeEditor({ stored, named, needsExperience = true, button, onSave }: Props) {
  const t = useStrings()
  const { genders } = useGenders()
  const form = useForm(resumeDraft(stored), {
    rules: draft => [
      ...missing(draft, { teacher_name: t.please_input_name }),
      ...inEach('teacher_experience', needsExperience ? draft.teacher_experience : [], row =>
        missing(row, { description: t.please_input_teacher_experience, year: t.please_input_teacher_experience }),
      ),
    ],
    onSubmit: draft => onSave(writtenResume(draft)),
  })

  return (
    <View style={styles.editor}>
      <KVText numberOfLines={4} style={styles.hint}>
        {t.recommended_to_add_resume}
      </KVText>
      <PortraitPicker form={form} path={stored?.resume_image_path} caption={t.upload_cv_image} />
      {named && (
        <FormRows form={form} rows={[{ name: 'resume_name', label: t.cv_name, grows: true, testID: 'txtCVName' }]} />
      )}
      <KVTitledBox
        titleHeader={t.teacher_information}
        customBodyColor={COLORS.WHITE}
        child={
          <FormRows
            form={form}
            rows={[
              { name: 'teacher_name', label: t.name, testID: 'txtTutorName' },
              { name: 'gender', label: t.gender_new_key, kind: 'choice', choices: genders, testID: 'sltGender' },
            ]}
          />
        }
      />
      <ResumeLists form={form} />
      <KVTitledBox
        titleHeader={t.self_introduce}
        customBodyColor={COLORS.WHITE}
        child={
          <FormRows
            form={form}
            rows={[
              {
                name: 'self_introduce',
                label: '',
                placeholder: t.self_introduce,
                lines: 2,
                testID: 'txtSelfIntroduce',
              },
            ]}
          />
        }
      />
      <KVButton {...testIdProps('btnSubmit')} text={button} customColorButton={COLORS.BLUE} onPress={form.submit} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Leaves room for the tabs that rise above the boxes.
  editor: { gap: 30, padding: 15 },
  hint: { color: COLORS.GREY_COLOR_PROFILE },
})
