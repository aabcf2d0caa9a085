import { useEffect, useState, type ComponentType } from 'react'
import { Image } from 'react-native'
import { CREATE_SUCCESS_TEACHER, IC_SEE_VIEW } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { TabbedPages } from '@/screens/shared/page/TabbedPages'
import { student, teacher } from '@/state/roles'
import { CourseListCard } from '@/ui/CourseListCard'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { FormFrame } from './form'
import { course } from './samples'

export type FrameProps = { close: () => void }

const courses = Array.from({ length: 1000 }, (_, index) => ({ ...course, course_id: String(index) }))

function List({ close, data }: FrameProps & { data: typeof courses }) {
  const t = useStrings()
  return (
    <ScreenFrame title={t.star_tutor} back={close}>
      <RefreshingList
        data={data}
        reload={() => {}}
        row={(row, index) => (
          <CourseListCard
            data={row}
            index={index}
            courseClick={close}
            favoriteClick={() => {}}
            num_of_lession={index}
          />
        )}
      />
    </ScreenFrame>
  )
}

function Tabs({ close }: FrameProps) {
  const t = useStrings()
  const rows = (count: number) => (
    <RefreshingList
      data={courses.slice(0, count)}
      reload={() => {}}
      row={(row, index) => <CourseListCard data={row} index={index} courseClick={close} favoriteClick={() => {}} />}
    />
  )
  return (
    <ScreenFrame title={t.my_course} back={close}>
      <TabbedPages
        params={fromThird}
        tabWidth={110}
        tabs={[
          { title: t.all, page: rows(40) },
          { title: t.onGoing, page: rows(0) },
          { title: t.pending, page: rows(3) },
          { title: t.cancelled, page: rows(20) },
        ]}
      />
    </ScreenFrame>
  )
}
const fromThird = { initTabIndex: 2 }

function IconTabs({ close }: FrameProps) {
  const t = useStrings()
  const icon = (color: string) => <Image source={IC_SEE_VIEW} style={{ width: 20, height: 20, tintColor: color }} />
  return (
    <ScreenFrame title={t.redeem_history} back={close}>
      <TabbedPages
        underline={false}
        tabs={[
          { title: t.free_class, icon, page: <KVEmptyView /> },
          { title: t.free_gift, icon, page: <KVEmptyView message={t.free_gift} /> },
        ]}
      />
    </ScreenFrame>
  )
}

function Outcome({ close }: FrameProps) {
  const t = useStrings()
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      texts={[t.registration_successful, t.send_mail_confirm_register]}
      onClose={close}
      button={{ text: t.createACourse, onPress: close }}
    />
  )
}

function Loading({ close }: FrameProps) {
  const t = useStrings()
  const [loading, setLoading] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), 1500)
    return () => clearTimeout(timer)
  }, [])
  return <ScreenFrame title={t.setting} back={close} loading={loading} />
}

export const frame = (title: string, Screen: ComponentType<FrameProps>) => ({
  title,
  Student: student(Screen),
  Teacher: teacher(Screen),
})

export const frames = [
  frame('List of 1000', props => <List {...props} data={courses} />),
  frame('Empty list', props => <List {...props} data={[]} />),
  frame('Form', FormFrame),
  frame('Tabs', Tabs),
  frame('Tabs with icons', IconTabs),
  frame('Outcome', Outcome),
  frame('Loading', Loading),
]
