import { StyleSheet, View } from 'react-native'
import { ZHO } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { PlaceMap } from '@/app/platform/placeMap'
import { isPrivate } from '@/app/rules/course'
import { FieldError } from '@/ui/FieldError'
import { useReveal } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { SelectPicker } from '@/ui/SelectPicker'
import { useOwnValue } from '@/ui/useOwnValue'
import { SectionHeading } from './SectionHeading'
import { firstClass, type ShownCourse } from './shownCourse'
import { openVenues } from './signUp'

type Props = {
  course: ShownCourse
  /** The class at the venue that was chosen before. */
  given?: string
  /** A private course has several venues; hears the id of the class at the chosen one, or an empty text. */
  onChoose?: (classId: string) => void
  /** A venue should have been chosen. */
  isMissing?: boolean
  /** Somebody signs up without one: the choice comes into view. */
  isAskedFor?: boolean
}

/** Where a course takes place. */
export function LocationSection({ course, given = '', onChoose, isMissing, isAskedFor }: Props) {
  const t = useStrings()
  const lang = useLanguage()
  const [chosen, setChosen] = useOwnValue(given)
  const [picker] = useReveal(isAskedFor)
  const mayChoose = isPrivate(course) && !firstClass(course)?.is_register
  const venues = openVenues(course)
  const venue = mayChoose ? venues.find(({ value }) => value === chosen) : firstClass(course)
  // An address begins with the house, in Chinese with the district.
  const address = lang === ZHO ? [venue?.district_name, venue?.address] : [venue?.address, venue?.district_name]
  const choose = (classId: string) => {
    setChosen(classId)
    onChoose?.(classId)
  }

  return (
    <View style={styles.section}>
      <SectionHeading text={t.location} />
      {mayChoose && (
        <View ref={picker} style={styles.picker}>
          <SelectPicker
            isStudent
            showBorder
            addPaddingLeft
            testID="sltClassLocation"
            accessibilityLabel={t.location}
            placeholder={t.select}
            data={venues.map(({ value = '', label = '' }) => ({ value, label }))}
            initValue={chosen}
            onValueChange={choose}
          />
          {isMissing && <FieldError text={t.please_select_class_location} />}
        </View>
      )}
      {venue && (
        <View style={styles.venue}>
          <View style={styles.address}>
            <KVText style={styles.grey}>{t.address}</KVText>
            {venue.region_name && venue.district_name && (
              <KVText size="medium">{`${venue.region_name} - ${venue.district_name}`}</KVText>
            )}
            <KVText numberOfLines={6} style={styles.grey}>
              {venue.address}
            </KVText>
          </View>
          <View style={styles.map}>
            <PlaceMap
              latitude={Number(venue.geo_lat) || 0}
              longitude={Number(venue.geo_lng) || 0}
              address={address.filter(Boolean).join(', ')}
            />
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingTop: 15, gap: 10 },
  picker: { width: '90%', alignSelf: 'center', gap: 5 },
  venue: { flexDirection: 'row', gap: 10, paddingHorizontal: 10 },
  address: { flex: 6, gap: 5 },
  map: { flex: 4, height: 150 },
  grey: { color: COLORS.GREY_DANK },
})
