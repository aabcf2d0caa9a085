import type { StudentClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import type { Answered } from '@/screens/shared/page/useAnswer'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { useWhileInFront } from '@/screens/shared/page/useWhileInFront'
import { useLeaveClass } from '@/screens/shared/place/useLeaveClass'
import { askAbout, showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { finishClass } from '@/tasks'
import { KVLoading } from '@/ui/KVLoading'
import { actionOf, canLeave } from './cardAction'
import { StudentClassCard } from './StudentClassCard'

type Props = {
  from: Answered<StudentClass[]>
  /** Among all classes, those taken with stamps have no button. */
  isOverview?: boolean
  /** Before the tutor's answer a class opens the page on which it is offered. */
  isPending?: boolean
}

export function StudentClassList({ from, isOverview, isPending }: Props) {
  const t = useStrings()
  const navigation = useNavigation()

  const open = (row: StudentClass) => {
    const { course_id: id, course_class_id: classId, class_lession_id: lessonId } = row
    if (isPending) navigation.navigate(SCREENS.CourseDetailStudent, { params: id })
    else {
      navigation.navigate(SCREENS.CourseSwapDetailStudent, {
        params: { id, classId, lessonId },
        is_cancelClass: canLeave(row),
      })
    }
  }

  const whileInFront = useWhileInFront()
  const [wait, isAsking] = useWaiting()
  const [sendFinish, isFinishing] = useRequest(finishClass, { failure: showAlert })
  const [leave, isLeaving] = useLeaveClass()
  /** The request names no lesson: were this one finished already, on another phone, it would finish one yet to come. */
  async function finish({ course_class_id, class_lession_id }: StudentClass) {
    const rows = await wait(from.need('anew'))
    // A place in the same lesson may have been given back.
    const isOffered = rows?.some(
      row =>
        row.course_class_id === course_class_id &&
        row.class_lession_id === class_lession_id &&
        actionOf(row) === 'finish',
    )
    if (isOffered) sendFinish({ course_class_id })
  }
  const askToFinish = (row: StudentClass) =>
    askAbout(
      [row.course_title, row.code],
      t.confirm_finish_class,
      whileInFront(() => void finish(row)),
    )
  const buttonOf = (row: StudentClass) => {
    const action = isOverview && row.is_redeem ? undefined : actionOf(row)
    if (action === 'finish') return { name: 'btnFinish', text: t.finish_class, onPress: () => askToFinish(row) }
    // It asks by itself, once it knows which lessons go.
    if (action === 'cancel') return { name: 'btnCancel', text: t.cancel_class_new, onPress: () => leave(row) }
  }

  return (
    <>
      <RefreshingList
        testID="courseList"
        from={from}
        ground={COLORS.GREY}
        row={(row, index) => (
          <StudentClassCard row={row} index={index} button={buttonOf(row)} onPress={() => open(row)} />
        )}
      />
      <KVLoading loading={isAsking || isFinishing || isLeaving} />
    </>
  )
}
