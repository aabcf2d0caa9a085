import { StyleSheet, View } from 'react-native'
import type { FreeClass, Numeric } from '@/api/records'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { placesLine } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { DistrictName } from '@/screens/shared/DistrictName'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import type { From } from '@/screens/shared/page/useAnswer'
import { StampCount } from '@/screens/shared/StampCount'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  from: From<unknown>
  /** When the answer holds more than the rows. */
  data?: readonly FreeClass[]
  /** How many the student has. A course's page offers the redemption only when it knows that. */
  numberStamp?: Numeric
}

/** Courses that stamps buy, or have bought. */
export function FreeClassList({ from, data, numberStamp }: Props) {
  const navigation = useNavigation()
  const open = (row: FreeClass) =>
    navigation.navigate(SCREENS.CourseDetailStudent, { params: row.course_id, stamp: { ...row, numberStamp } })
  return (
    <RefreshingList
      from={from}
      data={data}
      style={styles.list}
      contentContainerStyle={styles.rows}
      row={(row, index) => <FreeClassRow row={row} index={index} onPress={() => open(row)} />}
    />
  )
}

function FreeClassRow({ row, index, onPress }: { row: FreeClass; index: number; onPress: () => void }) {
  const t = useStrings()
  const lang = useLanguage()
  const places = { vacancy: row.total_vacancy, number_student_registration: row.number_student_registration }
  return (
    <View style={styles.row}>
      <KVTouchable
        accessibilityRole="link"
        accessibilityLabel={row.course_title}
        {...testIdProps(`course_${index}`)}
        onPress={onPress}
      >
        <CoursePicture images={row.image} type={IMAGE_16_9} style={styles.picture} />
      </KVTouchable>
      <View style={styles.facts}>
        <DistrictName size="medium" style={styles.grey}>
          {row.district_name}
        </DistrictName>
        <KVTouchable accessibilityRole="link" {...testIdProps(`btnCourseTitle_${index}`)} onPress={onPress}>
          <KVText size="large" numberOfLines={1} style={styles.title} {...testIdProps(`txtTitle_${index}`)}>
            {row.course_title}
          </KVText>
        </KVTouchable>
        <View style={styles.foot} {...testIdProps(`numCourseStamp_${index}`)}>
          <StampCount
            stamps={row.redeem_stamp}
            pictureSize={30}
            size="medium"
            {...testIdProps(`txtRedeemStamp_${index}`)}
          />
          <KVText style={styles.grey}>{placesLine(places, { t, lang })}</KVText>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.GREY },
  rows: { gap: 10 },
  row: { backgroundColor: COLORS.WHITE },
  picture: { width: '100%', backgroundColor: COLORS.GREY },
  facts: { gap: 6, padding: 10 },
  title: { color: COLORS.GREY_COLOR_PROFILE },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  grey: { flexShrink: 1, color: COLORS.GREY_DANK },
})
