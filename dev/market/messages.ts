import dayjs from 'dayjs'
import type { RoleCode } from '@/app/constants/codes'
import type { Broadcast, Lesson, Message, Notification, Room } from './types'
import { dayAt, momentText, text } from './values'

const say = (from: RoleCode, hoursAgo: number, content: string, read = true): Message => ({
  from,
  created: dayjs().subtract(hoursAgo, 'hour').toDate(),
  unreadBy: read ? undefined : from === '1' ? '2' : '1',
  sent: { content, is_json: '2', kind: 3 },
})
const picture = (from: RoleCode, hoursAgo: number, content: string): Message => ({
  ...say(from, hoursAgo, content),
  sent: { content, is_json: '3', kind: 3, width: 1200, height: 900 },
})

const hours = (at: dayjs.Dayjs) => ({
  start_time: momentText(at.toDate()),
  end_time: momentText(at.add(1, 'hour').toDate()),
})
type Offer = Partial<Message['sent']> & Pick<Message['sent'], 'kind' | 'course_class_id' | 'course_type_id'>
const offer = (hoursAgo: number, action: 1 | 3, details: Offer): Message => {
  const content = `{"action":${action}}`
  return { ...say('2', hoursAgo, content), sent: { class_lession_id: '', ...details, content, is_json: '1' } }
}

export function createRooms(lessons: Lesson[]): Room[] {
  const [, privateLesson] = lessons.filter(({ classId }) => classId === '1002')
  const [later] = lessons.filter(({ classId, start }) => classId === '1005' && start > new Date())
  return [
    {
      id: '1',
      studentId: '201',
      classId: '1001',
      messages: [
        say('1', 30, '陳老師你好，今個星期要帶計數機嗎？'),
        say('2', 29, '要呀，記得帶埋上次份試卷。'),
        picture('2', 28, 'pictures/chat/notes.jpg'),
        say('1', 27, '收到，多謝！'),
        say('2', 2, '今日提早五分鐘到，我們先對答案。', false),
      ],
    },
    {
      id: '2',
      studentId: '201',
      classId: '1002',
      messages: [
        say('1', 54, 'Could we meet one evening this week?'),
        say('2', 52, 'Of course. Here is a time that works for me.'),
        offer(50, 1, {
          ...{ kind: 2, course_class_id: '1002', course_type_id: '2', class_lession_id: privateLesson.id },
          ...hours(dayjs(privateLesson.start)),
        }),
        say('1', 49, 'Paid. See you then!'),
      ],
    },
    {
      id: '3',
      studentId: '201',
      classId: '1004',
      messages: [say('1', 20, '初學者需要自備琴譜嗎？', false)],
    },
    {
      id: '4',
      studentId: '202',
      classId: '1001',
      messages: [
        say('1', 22, 'Hi Karen, is there still a place in the class?'),
        say('1', 5, 'I have just signed up!', false),
      ],
    },
    {
      id: '5',
      studentId: '205',
      classId: '1011',
      messages: [say('1', 8, '請問下星期的故事書是哪一本？', false)],
    },
    {
      id: '6',
      studentId: '202',
      classId: '1002',
      messages: [
        say('1', 75, 'Could you look at my essay one evening?'),
        offer(74, 3, {
          ...{ kind: 2, course_class_id: '1002', course_type_id: '2' },
          ...hours(dayjs(dayAt(5, '19:00'))),
        }),
      ],
    },
    {
      id: '7',
      studentId: '203',
      classId: '1005',
      messages: [
        say('1', 90, '下星期我要出差，可以調堂嗎？'),
        offer(89, 3, {
          ...{ kind: 1, course_class_id: '1005', course_type_id: '4', class_lession_id: later.id },
          ...hours(dayjs(later.start).add(1, 'day')),
        }),
      ],
    },
  ]
}

/** What a tutor has written to a class. */
const notice = {
  title: 'Bring your calculator',
  text: 'We start with probability next time. Please bring the 2019 paper and a calculator.',
}

type Notice = [
  memberId: string,
  role: RoleCode,
  group: Notification['group'],
  hoursAgo: number,
  title: [string, string],
  summary: [string, string],
  links?: Pick<Notification, 'classId' | 'enrolmentId'> & { read?: true },
]

/** `signUps` are the enrolments that wait for a teacher's answer. */
export function createNotifications(
  signUps: { id: string; classId: string; teacherId: string; name: string }[],
): Notification[] {
  const notices: Notice[] = [
    [
      '201',
      '1',
      3,
      3,
      ['Lesson today', '今日有課堂'],
      ['DSE Maths starts at 16:00.', 'DSE數學今日16:00開始。'],
      { classId: '1001' },
    ],
    [
      '201',
      '1',
      4,
      26,
      ['Payment received', '已收到付款'],
      ['Your payment for Piano for beginners went through.', '「鋼琴初階」的付款已成功。'],
      { classId: '1004' },
    ],
    [
      '201',
      '1',
      2,
      60,
      ['Treats for your stamps', '印花換好禮'],
      ['Trade them for a book voucher or an afternoon tea.', '以印花換領書券或下午茶。'],
      { read: true },
    ],
    [
      '201',
      '1',
      1,
      120,
      ['Scheduled maintenance', '系統維護'],
      ['Kelvora rests on Sunday from 3 to 4 am.', '蔚研班將於星期日凌晨3時至4時暫停服務。'],
      { read: true },
    ],
    [
      '201',
      '1',
      5,
      30,
      [notice.title, notice.title],
      [`DSE Maths: exam sprint: ${notice.text}`, `DSE數學：奪星衝刺班：${notice.text}`],
      { classId: '1001' },
    ],
    [
      '202',
      '1',
      3,
      8,
      ['Request sent', '已送出報名'],
      ['Miss Karen will answer soon.', '陳老師會盡快回覆。'],
      { classId: '1001' },
    ],
    [
      '101',
      '2',
      4,
      40,
      ['Statement ready', '月結單已備妥'],
      ['Your newest income statement is here.', '最新的收入月結單已可查看。'],
    ],
    [
      '101',
      '2',
      1,
      120,
      ['Scheduled maintenance', '系統維護'],
      ['Kelvora rests on Sunday from 3 to 4 am.', '蔚研班將於星期日凌晨3時至4時暫停服務。'],
      { read: true },
    ],
    [
      '102',
      '2',
      2,
      50,
      ['Open a class', '立即開班'],
      ['Publishing a new class costs nothing.', '發布新課程，費用全免。'],
    ],
    [
      '202',
      '2',
      3,
      12,
      ['New student', '新學生'],
      ['Mandy has joined Phonics with picture books.', 'Mandy已加入「繪本英語拼音」。'],
      { classId: '1011' },
    ],
    ...signUps.map(({ id, classId, teacherId, name }): Notice => [
      teacherId,
      '2',
      3,
      5,
      ['New sign-up request', '新的報名申請'],
      [`${name} would like to join your class.`, `${name}希望加入你的課程。`],
      { classId, enrolmentId: id },
    ]),
  ]
  // Those of one hour keep their order, however long this takes.
  const now = dayjs()
  return notices.map(
    ([memberId, role, group, hoursAgo, title, summary, { read = false, ...links } = {}], position) => ({
      id: String(position + 1),
      memberId,
      role,
      group,
      title: text(...title),
      summary: text(...summary),
      text: text(...summary),
      created: now.subtract(hoursAgo, 'hour').toDate(),
      read,
      ...links,
    }),
  ) satisfies Notification[]
}

export const createBroadcasts = (): Broadcast[] => [
  {
    id: '1',
    teacherId: '101',
    courseIds: ['1'],
    ...notice,
    created: dayAt(-1, '10:00'),
  },
]
