import { useStrings } from '@/app/i18n'
import { FormRows } from '@/screens/shared/form/FormRows'
import { itemOf, useFormValue, type Form } from '@/state/form'
import { KVButton } from '@/ui/KVButton'
import { CardFrame } from './CardFrame'
import type { CourseFormParts } from './CourseFields'
import { emptyVenue, withNew, type Venue } from './courseForm'
import { isLocked } from './listing'
import type { CourseLists } from './useCourseLists'

/** Where a private course can take place. */
export function VenueCards({ form, listing, lists }: CourseFormParts) {
  const t = useStrings()
  const ids = useFormValue(form, ({ list_class }) => list_class.map(({ id }) => id))
  const readOnly = isLocked(listing)
  const change = (change: (venues: Venue[]) => Venue[]) =>
    form.change({ list_class: change(form.current().list_class) })

  return (
    <>
      {ids.map((id, position) => (
        <CardFrame
          key={id}
          title={`${t.class_locations} ${position + 1}`}
          position={position}
          onRemove={position && !readOnly ? () => change(venues => venues.filter(venue => venue.id !== id)) : undefined}
        >
          <VenueRows {...{ form: itemOf(form, 'list_class', position), position, lists, readOnly }} />
        </CardFrame>
      ))}
      {ids.length < lists.mostVenues && !readOnly && (
        <KVButton
          text={t.add_new_location}
          testID="btnAddItem"
          onPress={() => change(venues => withNew(venues, emptyVenue))}
        />
      )}
    </>
  )
}

type Props = { form: Form<Venue>; position: number; lists: CourseLists; readOnly: boolean }
function VenueRows({ form, position, lists, readOnly }: Props) {
  const t = useStrings()
  const region = useFormValue(form, ({ region_id }) => region_id)
  return (
    <FormRows
      form={form}
      rows={[
        {
          name: 'region_id',
          label: t.region,
          kind: 'choice',
          choices: lists.regions,
          readOnly,
          testID: `sltRegion_${position}`,
          onChange: () => form.change({ district_id: '' }),
        },
        {
          name: 'district_id',
          label: t.district,
          kind: 'choice',
          choices: lists.districtsOf(region),
          readOnly,
          testID: `sltDistrict_${position}`,
        },
        {
          name: 'address',
          label: t.address,
          placeholder: t.input_district_if_no_fixed_address,
          readOnly,
          testID: `txtAddress_${position}`,
        },
      ]}
    />
  )
}
