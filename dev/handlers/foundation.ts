import type { ChatRoom, HomeSection, MemberProfile } from '@/api/records'
import { TYPE_STUDENT, type RoleCode } from '@/app/constants/codes'
import { appLanguages, COMMISSION, publishedVersion } from '../market/catalogue'
import { banners, teacherHomePictures, teacherSlides, termsFor } from '../market/pages'
import type { Account, Course, Enrolment, Message, Room, Text } from '../market/types'
import { momentText, text } from '../market/values'
import type { Context, Handlers } from './handler'
import { figures } from './histories'
import { coursePictures, courseWithClasses, openCourses, prices, teacherRating, tutorRow } from './rows'

/** Home sections in order; the first is the featured one. */
const sections: { id: string; name: Text; holds: (course: Course) => boolean }[] = [
  { id: '1', name: text('Featured', '精選課程'), holds: ({ id }) => ['1', '14', '3', '5'].includes(id) },
  { id: '2', name: text('Last places', '最後名額'), holds: ({ type }) => type === '1' || type === '3' },
  { id: '3', name: text('Join any lesson', '自選堂數'), holds: ({ type }) => type === '4' },
  { id: '4', name: text('Private tutoring', '私人預約'), holds: ({ type }) => type === '2' },
]
export const sectionCourses = (sectionId: string, context: Context) =>
  openCourses(context.world).filter(course => sections.find(({ id }) => id === sectionId)?.holds(course))

const homeSection =
  (context: Context) =>
  ({ id, name }: (typeof sections)[number]): HomeSection => ({
    course_section_id: id,
    name: context.say(name),
    params: sectionCourses(id, context).map(course => ({
      ...courseWithClasses(course, context),
      course_section_id: id,
      course_section_label: `section_${id}`,
      course_section_name: context.say(name),
    })),
  })

export const starTutors = ({ world }: Context) =>
  world.teachers
    .map(teacher => tutorRow(teacher, undefined, world))
    .sort(
      (one, other) =>
        (other.teacher_review?.teacher_review_total_stars ?? 0) - (one.teacher_review?.teacher_review_total_stars ?? 0),
    )
export const newTutors = ({ world }: Context) =>
  world.resumes.toReversed().map(resume => tutorRow(world.teacher(resume.teacherId), resume, world))

const isUnread = (role: RoleCode) => (message: Message) => !message.read && message.from !== role
/** The rooms of the side that asks, the one with the newest message first. */
export const roomsOf = ({ id }: Account, { world, role }: Context) =>
  world.rooms
    .filter(room => (role === TYPE_STUDENT ? room.studentId : world.courseOf(room).teacherId) === id)
    .filter(room => room.messages.length)
    .sort((one, other) => +other.messages.at(-1)!.created - +one.messages.at(-1)!.created)
export const unreadIn = (room: Room, role: RoleCode) => room.messages.filter(isUnread(role)).length

export function chatRoom(room: Room, { world, role, say }: Context): ChatRoom {
  const course = world.courseOf(room)
  const courseClass = world.courseClass(room.classId)
  const teacher = world.teacher(course.teacherId)
  const other = role === TYPE_STUDENT ? teacher : world.student(room.studentId)
  const last = room.messages.at(-1)
  const district = say(world.district(courseClass.districtId).name)
  return {
    room_chat_id: room.id,
    last_content: last?.sent.is_json === '2' ? last.sent.content : '',
    unread: unreadIn(room, role),
    chat_time: last ? momentText(last.created) : '',
    kind: String(last?.sent.kind ?? ''),
    student_id: room.studentId,
    teacher_id: teacher.id,
    first_name: other.firstName,
    last_name: other.lastName,
    teacher_type: teacher.kind,
    course_id: course.id,
    course_class_id: courseClass.id,
    class_lession_id: room.lessonId,
    course_type_id: course.type,
    course_title: say(course.title),
    code: courseClass.code,
    price: prices(courseClass, world).price,
    number_student_registration: world.placesTaken(courseClass).length,
    image: coursePictures(course),
    district_name: district,
    district,
  }
}

/** A teacher's income: still to be paid out, paid out so far, and the part of the first that lies in lessons to come. */
function income(context: Context) {
  const { world, teacher } = context
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
  const net = (fees: number[]) => Math.round(sum(fees) * (1 - COMMISSION))
  const own = world.enrolments.filter(row => row.status === '3' && world.courseOf(row).teacherId === teacher.id)
  const isAhead = (lessonId: string) => world.lesson(lessonId).start > new Date()
  const shareAhead = ({ lessonIds }: Enrolment) => lessonIds.filter(isAhead).length / (lessonIds.length || 1)
  const statements = world.statements.filter(({ teacherId }) => teacherId === teacher.id)
  return {
    total_amount: net(own.map(({ price }) => price)),
    paid: sum(statements.map(statement => figures(statement, context).net_income)),
    not_paid: net(own.map(row => row.price * shareAhead(row))),
  }
}

function profile(context: Context): MemberProfile {
  const { world, role, account } = context
  const isStudent = role === TYPE_STUDENT
  return {
    Member: isStudent
      ? {
          total_stamp: context.student.stamps,
          number_of_registered_course: world.enrolments.filter(({ studentId }) => studentId === account.id).length,
        }
      : income(context),
    MemberRole: [
      {
        first_name: account.firstName,
        last_name: account.lastName,
        full_name: `${account.firstName} ${account.lastName}`.trim(),
        email: account.email,
        phone: account.phone,
        gender: account.gender,
        dob: account.birthday,
        referral_code: account.referralCode,
        facebook: account.facebookId ?? '',
        apple_id: account.appleId ?? '',
        ...(isStudent ? { wallet: context.student.credits } : { teacher_type: context.teacher.kind }),
      },
    ],
    MemberImage: account.picture ? [{ image_type_id: '1', path: account.picture }] : [],
    teacher_review: isStudent ? undefined : teacherRating(context.teacher, world),
  }
}

export const foundation: Handlers = {
  setDeviceInfo: () => ({}),
  testPushImage: () => ({}),
  getVersion: () => publishedVersion,
  getLanguage: (_, { say }) => appLanguages.map(({ alias, name }) => ({ alias, name: say(name) })),
  setDefaultLanguage(_, { world, session, language }) {
    for (const account of [...world.students, ...world.teachers])
      if (account.id === session?.memberId) account.language = language
    return {}
  },

  getListBanner: (_, { language }) =>
    banners.map(({ picture, link, courseId }) => ({ path: `${picture}-${language}.svg`, link, course_id: courseId })),
  getHomePage: (_, context) => ({
    sections: sections.map(homeSection(context)),
    category: context.world.categories.map(({ id, name, picture, colour }) => ({
      id,
      name: context.say(name),
      path: picture,
      background_color: colour,
    })),
    teachers: { resume: newTutors(context), review_average_rating: starTutors(context) },
  }),
  getListRegion: (_, { world, say }) =>
    world.regions.map(({ id, name, districts }) => ({
      id,
      name: say(name),
      child: districts.map(district => ({ id: district.id, name: say(district.name), parent_id: id })),
    })),
  getCourseCategory: (_, { world, say }) => world.categories.map(({ id, name }) => ({ id, name: say(name) })),
  getTermConditions: ({ kind }, { say }) =>
    (termsFor[kind] ?? termsFor[1]).map(({ title, content }) => ({
      TermConditionLanguage: [{ title: say(title), content: say(content) }],
    })),

  getFlowIntroduceTeacherHomes: (_, { say }) =>
    teacherSlides.map(slide => ({
      title: say(slide.title),
      content: say(slide.text),
      link: slide.link,
      image: { path: slide.picture, width: 1200, height: 900 },
    })),
  getTeacherHomePageImage: () => teacherHomePictures.map(path => ({ path })),

  getProfile: (_, context) => profile(context),
  getBadgeNumber(_, context) {
    const { account, role, world } = context
    const notices = world.notifications.filter(row => row.memberId === account.id && row.role === role && !row.read)
    const unread = roomsOf(account, context).map(room => unreadIn(room, role))
    return { unread_chat: unread.reduce((sum, count) => sum + count, 0), unread_notification: notices.length }
  },
  getListChat(_, context) {
    const detail = roomsOf(context.account, context).map(room => chatRoom(room, context))
    return { total: detail.length, detail }
  },
  updateShareClass({ course_class_id: courseId }, { world }) {
    const [shared] = world.classes.filter(row => row.courseId === courseId)
    if (shared) shared.shares++
    return {}
  },
}
