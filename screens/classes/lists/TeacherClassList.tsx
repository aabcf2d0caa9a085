import { StyleSheet } from 'react-native'
import type { OngoingClass, TeacherClass } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import type { From } from '@/screens/shared/page/useAnswer'
import { TeacherClassCard } from './TeacherClassCard'

type Row = TeacherClass | OngoingClass
type Props = { from: From<Row[]>; isOffered?: boolean }

export function TeacherClassList({ from, isOffered }: Props) {
  const navigation = useNavigation()
  const open = (row: Row) =>
    navigation.navigate(SCREENS.CourseDetailTeacher, { params: { ...row, fromPushNotification: false } })
  return (
    <RefreshingList
      from={from}
      style={styles.list}
      contentContainerStyle={!!from.answer?.length && styles.rows}
      row={(row, index) => <TeacherClassCard row={row} index={index} isOffered={isOffered} onPress={() => open(row)} />}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  rows: { paddingTop: 10 },
})
