import { View } from 'react-native'
import type { CourseCategory, RegionDistrict } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ChipGrid } from '@/screens/shared/form/ChipGrid'
import { RegionChecklist } from '@/screens/shared/form/RegionChecklist'
import type { Preferences } from './preferences'

type Props = {
  categories: readonly CourseCategory[]
  regions: readonly RegionDistrict[]
  chosen: Preferences
  onChange: (chosen: Preferences) => void
}

/** Where a student says what they like to learn, and where. */
export function PreferencePicker({ categories, regions, chosen, onChange }: Props) {
  const t = useStrings()
  return (
    <>
      {categories.length > 0 && <SectionHeading text={t.whatTypesOfCourseAreYouInterestedIn} />}
      <ChipGrid
        options={categories.map(({ id, name }) => ({ value: id, label: name }))}
        chosen={chosen.categories}
        onChange={picked => onChange({ ...chosen, categories: picked })}
      />
      {regions.length > 0 && <SectionHeading text={t.student_districts_prefer} />}
      <View>
        <RegionChecklist
          regions={regions}
          chosen={chosen.districts}
          onChange={picked => onChange({ ...chosen, districts: picked })}
        />
      </View>
    </>
  )
}
