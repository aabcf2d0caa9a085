import { useDeferredValue, useRef, useState, type ComponentProps, type ReactNode } from 'react'
import { Image, StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { LINE_FULL_WIDTH_STUDENT } from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { student } from '@/state/roles'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { TabStrip } from '@/ui/TabStrip'
import { testIdProps } from '@/ui/testIdProps'
import { useClock } from '@/ui/useClock'
import { ScreenFrame } from '../page/ScreenFrame'
import { useRefreshControl } from '../page/useRefreshControl'
import { CoursePictures } from './CoursePictures'
import { FloatingButton, type FloatingButtonProps } from './FloatingButton'
import type { ShownCourse } from './shownCourse'
import { startNote } from './signUp'

type Props = Pick<ComponentProps<typeof ScreenFrame>, 'from' | 'loading' | 'action'> & {
  /** Until it has come there is only the header. */
  course?: ShownCourse
  /** Stands below the pictures. */
  card?: ReactNode
  /** A press on a section's tab scrolls there. */
  sections?: { tab: string; content: ReactNode }[]
  tabWidth?: number
  button?: FloatingButtonProps
}

/** A course's page, as students see it: its card, then sections whose tabs stay in sight. */
export const CourseFrame = student(function CourseFrame(props: Props) {
  const { course, sections = [], tabWidth = WINDOW_WIDTH / 3, button, from, loading, action } = props
  const t = useStrings()
  const refreshControl = useRefreshControl(from?.reload)
  const page = useRef<ScrollView>(null)
  const heightAbove = useRef(0)
  const tops = useRef<number[]>([])
  /** Its tab was pressed before it stood. */
  const awaited = useRef<number>(undefined)
  const [tab, setTab] = useState(0)
  // What is seen first is drawn first.
  const drawsSections = useDeferredValue(!!course, false)

  const choose = (chosen: number) => {
    setTab(chosen)
    const top = tops.current[chosen]
    awaited.current = top === undefined ? chosen : undefined
    if (top !== undefined) page.current?.scrollTo({ y: heightAbove.current + top })
  }
  const stands = (section: number, top: number) => {
    tops.current[section] = top
    if (section === awaited.current) choose(section)
  }
  // The server may answer without the course.
  const source = from?.answer === null ? { ...from, answer: undefined, cause: t.service_not_available } : from
  const lacking = useClock(now => course && startNote(course, t, now))

  return (
    <ScreenFrame title={course?.course_title} from={source} loading={loading} action={action}>
      {course ? (
        <KVScrollView
          ref={page}
          {...testIdProps('detailCourseContent')}
          stickyHeaderIndices={[1]}
          refreshControl={refreshControl}
          contentContainerStyle={button && styles.clearOfButton}
        >
          <View onLayout={({ nativeEvent }) => void (heightAbove.current = nativeEvent.layout.height)}>
            {lacking && (
              <View style={styles.banner}>
                <KVText style={styles.lacking}>{lacking}</KVText>
              </View>
            )}
            <CoursePictures images={course.image} />
            {props.card}
            <Image source={LINE_FULL_WIDTH_STUDENT} resizeMode="stretch" style={styles.line} />
          </View>
          <TabStrip
            tabs={sections.map(({ tab: title }) => ({ title }))}
            chosen={tab}
            onChoose={choose}
            color={COLORS.ORANGE}
            tabWidth={tabWidth}
          />
          <View>
            {drawsSections &&
              sections.map(({ content }, place) => (
                <View
                  key={place}
                  onLayout={({ nativeEvent }: LayoutChangeEvent) => stands(place, nativeEvent.layout.y)}
                >
                  {content}
                </View>
              ))}
          </View>
        </KVScrollView>
      ) : (
        // The same one stays when the course has come.
        <KVScrollView ref={page} refreshControl={refreshControl} />
      )}
      {course && button && <FloatingButton {...button} />}
    </ScreenFrame>
  )
})

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    padding: 5,
    borderWidth: 2,
    borderColor: COLORS.ORANGE,
    backgroundColor: COLORS.GREY,
  },
  lacking: { color: COLORS.ORANGE },
  line: { width: WINDOW_WIDTH, height: 3 },
  clearOfButton: { paddingBottom: 140 },
})
