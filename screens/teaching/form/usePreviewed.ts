import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { NavigationService } from '@/app/navigation/service'
import type { CourseFormOpening } from './params'

/**
 * The form publishes for the preview above it, too: it has the newest of what is shown, and hears how that ends. The preview
 * hears only whether it still runs.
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
