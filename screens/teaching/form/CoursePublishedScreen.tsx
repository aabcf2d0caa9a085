import type { StaticScreenProps } from '@react-navigation/native'
import { CLOSE_GREEN, CREATE_SUCCESS_TEACHER_BLUE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { NavigationService } from '@/app/stack/service'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { getStatusPurchasePlanDetail } from '@/tasks'

/** `params` says that a plan has been used up; `courseUpdate` that a listed course was changed. */
type Opening = { params?: unknown; courseUpdate?: boolean } | undefined

export function CoursePublishedScreen({ route: { params: opening } }: StaticScreenProps<Opening>) {
  const t = useStrings()
  const { tabBar, type } = useRole()
  useAnswer(getStatusPurchasePlanDetail, !!opening?.params && {}, { quiet: true })

  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER_BLUE}
      texts={[opening?.courseUpdate ? t.course_details_is_updated : t.createCourseSuccess]}
      onClose={() => NavigationService.navigate(tabBar)}
      close={{ picture: CLOSE_GREEN }}
      button={{ text: t.my_course_teacher, onPress: () => resetTask('CourseTeacher', type) }}
    />
  )
}
