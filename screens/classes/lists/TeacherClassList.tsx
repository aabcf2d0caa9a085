import { StyleSheet } from 'react-native'
import type { OngoingClass, TeacherClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVImage } from '@/ui/KVImage'
import { TeacherClassCard } from './TeacherClassCard'

type Row = TeacherClass | OngoingClass
type Props = { rows: readonly Row[]; reload: () => void; isOffered?: boolean }

export function TeacherClassList({ rows, reload, isOffered }: Props) {
  const navigation = useNavigation()
  const open = (row: Row) =>
    navigation.navigate(SCREENS.CourseDetailTeacher, { params: { ...row, fromPushNotification: false } })
  return (
    <RefreshingList
      data={rows}
      reload={reload}
      style={styles.list}
      row={(row, index) => (
        <TeacherClassCard
          row={row}
          index={index}
          isOffered={isOffered}
          picture={
            'path' in row ? (
              <KVImage source={serverPicture(row.path)} resizeMode="cover" style={styles.cropped} />
            ) : (
              <CoursePicture images={row.image} style={styles.whole} />
            )
          }
          onPress={() => open(row)}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  whole: { width: '100%', backgroundColor: COLORS.GREY },
  cropped: { width: '100%', height: 110 },
})
