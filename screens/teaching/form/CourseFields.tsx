import { StyleSheet, View } from 'react-native'
import { useFormValue, type Form } from '@/state/form'
import { CourseField } from './CourseField'
import type { CourseForm } from './courseForm'
import { courseFields, type FieldName } from './fields'
import { isLocked, type Listing } from './listing'
import type { CourseLists } from './useCourseLists'

export type CourseFormParts = { form: Form<CourseForm>; listing: Listing; lists: CourseLists }
const none: never[] = []

/** Those fields of a group that a course of this type has. */
export function CourseFields({ form, listing, lists, names }: CourseFormParts & { names: readonly FieldName[] }) {
  const region = useFormValue(form, ({ region_id }) => region_id)
  const isPartOf = (name: FieldName) => courseFields[name].types.includes(listing.course_type_id)
  return (
    <View style={styles.fields}>
      {names.filter(isPartOf).map(name => {
        const field = courseFields[name]
        return (
          <CourseField
            key={name}
            form={form}
            name={name}
            readOnly={!!field.isPromised && isLocked(listing)}
            choices={'choices' in field ? field.choices(lists, region) : none}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ fields: { gap: 10 } })
