import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import type { CourseFormOpening } from './params'

export const isPreviewed = () => NavigationService.getCurrentRoute()?.routeName === SCREENS.PreviewCourseTeacher
export const closePreview = () => isPreviewed() && NavigationService.back()

/**
 * The preview above the form asks it to publish, since the form holds what has been typed. It hears back whether that is
 * under way.
 */
export function usePreviewed(publish: () => void, publishing: boolean) {
  const { params } = useRoute<RouteProp<{ form: CourseFormOpening }>>()
  const asked = params?.asked
  const heard = useRef(asked)
  const begin = useEffectEvent(publish)
  useEffect(() => {
    if (asked !== heard.current) begin()
    heard.current = asked
  }, [asked])
  useEffect(() => {
    if (asked) NavigationService.tell(asked.by, { publishing })
  }, [asked, publishing])
}
