import { trimmed, words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { itemOf, type Form } from '@/state/form'
import { FormRows } from '../form/FormRows'
import { emptyRow, emptySchooling, plainYear, type ResumeDraft, type Row, type SchoolRow } from './resumeDraft'
import { RowGroup } from './RowGroup'
import { useRows } from './useRows'

const entry = ({ description, year }: Row) => words(description, year)
const schooling = ({ school, description, year }: SchoolRow) =>
  words(school, description, trimmed(year) && `(${trimmed(year)})`)

/** The four lists of a CV. Of experience one row is enough. */
export function ResumeLists({ form }: { form: Form<ResumeDraft> }) {
  const t = useStrings()
  const education = useRows(form, 'education', schooling)
  const experience = useRows(form, 'teacher_experience', ({ description, year }: Row) =>
    words(description, year, trimmed(year) && t.years_of_teaching),
  )
  const awards = useRows(form, 'award', entry)
  const certificates = useRows(form, 'certification', entry)

  return (
    <>
      <RowGroup
        {...education}
        title={t.education}
        addID="btnAddEducation"
        removeID="btnRemoveEducation"
        onAdd={() => education.add(emptySchooling)}
        fields={
          <FormRows
            form={itemOf(form, 'education', education.rows.length)}
            rows={[
              { name: 'school', label: t.school, placeholder: t.example_school, testID: 'txtEducation' },
              {
                name: 'description',
                label: t.qualification,
                placeholder: t.example_qualification,
                testID: 'txtQualification',
              },
              { name: 'year', label: t.year, placeholder: t.example_school_year, testID: 'txtSchoolYear' },
            ]}
          />
        }
      />
      <RowGroup
        {...experience}
        title={t.teachingExperience}
        removeID="btnRemoveExperience"
        fields={
          !experience.rows.length && (
            <FormRows
              form={itemOf(form, 'teacher_experience', 0)}
              rows={[
                {
                  name: 'description',
                  label: t.teaching_items,
                  placeholder: t.example_teaching_items,
                  grows: true,
                  testID: 'txtExperienceDesc',
                },
                {
                  name: 'year',
                  label: t.teachingExperience,
                  placeholder: t.example_years_of_teaching,
                  testID: 'txtExperienceYear',
                },
              ]}
            />
          )
        }
      />
      <RowGroup
        {...awards}
        title={t.awards}
        addID="btnAddAward"
        removeID="btnRemoveAward"
        onAdd={() => awards.add(emptyRow)}
        fields={
          <FormRows
            form={itemOf(form, 'award', awards.rows.length)}
            rows={[
              { name: 'description', label: t.awards, testID: 'txtAwardDesc' },
              { name: 'year', label: t.year, testID: 'txtAwardYear' },
            ]}
          />
        }
      />
      <RowGroup
        {...certificates}
        title={t.certification}
        addID="btnAddCertificate"
        removeID="btnRemoveCertification"
        onAdd={() => certificates.add(emptyRow, typed => ({ ...typed, year: plainYear(typed.year) }))}
        fields={
          <FormRows
            form={itemOf(form, 'certification', certificates.rows.length)}
            rows={[
              { name: 'description', label: t.certification, testID: 'txtCertificateDesc' },
              { name: 'year', label: t.year, testID: 'txtCertificateYear' },
            ]}
          />
        }
      />
    </>
  )
}
