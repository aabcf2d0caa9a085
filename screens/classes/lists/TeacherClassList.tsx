import { StyleSheet } from 'react-native'
import type { OngoingClass, TeacherClass } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { TeacherClassCard } from './TeacherClassCard'

type Row = TeacherClass | OngoingClass
type Props = { rows: readonly Row[] | undefined; reload: () => void; isOffered?: boolean }

export function TeacherClassList({ rows, reload, isOffered }: Props) {
  const navigation = useNavigation()
  const open = (row: Row) =>
    navigation.navigate(SCREENS.CourseDetailTeacher, { params: { ...row, fromPushNotification: false } })
  return (
    <RefreshingList
      data={rows}
      reload={reload}
      style={styles.list}
      contentContainerStyle={!!rows?.length && styles.rows}
      row={(row, index) => <TeacherClassCard row={row} index={index} isOffered={isOffered} onPress={() => open(row)} />}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  rows: { paddingTop: 10 },
})
