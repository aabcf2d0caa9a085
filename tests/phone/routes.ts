import { act } from 'react-test-renderer'
import { TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import { store } from '@/app/store'
import { accountRoutes } from '@/screens/account/routes'
import { classesRoutes } from '@/screens/classes/routes'
import { emptyAttendee } from '@/screens/course/payment/enrolmentOrder'
import { courseRoutes } from '@/screens/course/routes'
import { discoveryRoutes } from '@/screens/discovery/routes'
import { messagesRoutes } from '@/screens/messages/routes'
import { rewardsRoutes } from '@/screens/rewards/routes'
import { ownLessons, rosterLesson } from '@/screens/teaching/class/openedClass'
import { teachingRoutes } from '@/screens/teaching/routes'
import { ask as send } from '@/state/request'
import * as tasks from '@/tasks'

const routes = {
  ...accountRoutes,
  ...classesRoutes,
  ...courseRoutes,
  ...discoveryRoutes,
  ...messagesRoutes,
  ...rewardsRoutes,
  ...teachingRoutes,
}
type Name = keyof typeof routes
type Params = ReactNavigation.RootParamList
/** A screen that can't do without params has its row here, or this file doesn't compile. */
type Table = { [Screen in Name as undefined extends Params[Screen] ? never : Screen]: Params[Screen] } & Partial<Params>

type Read<Given extends unknown[], Result> = {
  (...given: Given): { type: string; payload: object }
  success: (response: Result) => unknown
}
/** What the app itself makes of the marketplace's answer. */
async function ask<Given extends unknown[], Result>(read: Read<Given, Result>, ...given: Given) {
  let answer!: NonNullable<Result>
  await act(async () => {
    const { response } = await send(store.dispatch, read(...given))
    answer = response as NonNullable<Result>
  })
  return answer
}

/** Every page with what the app opens it with, made of what the marketplace tells the two who are signed in. */
export async function everyRoute() {
  const student = [{}, TYPE_STUDENT] as const
  const teacher = [{}, TYPE_TEACHER] as const
  const course = await ask(tasks.getCourseDetail, { course_id: '7' }, TYPE_STUDENT)
  const { course_class_id } = course.CourseClass[0]
  const [taught] = await ask(tasks.getListCourseClassWithStatusAll, ...teacher)
  const detail = await ask(tasks.getTeacherClassDetail, taught, TYPE_TEACHER)
  const lesson = rosterLesson(ownLessons(detail)[0], detail.CourseClass[0], detail)
  const enrolled = { ...detail.student[0], course_id: taught.course_id, course_type_id: taught.course_type_id }
  const toSwap = { params: { ...lesson, ...enrolled, class_lession_id: lesson.course_lesson_id } }
  const profile = await ask(tasks.getProfileStudent, ...student)
  const tutorProfile = await ask(tasks.getProfileTeacher, ...teacher)
  const [resume] = await ask(tasks.getListResumes, ...teacher)
  const [gift] = await ask(tasks.getFreeGiftList, ...student)
  const [notification] = await ask(tasks.getListNotificationStudent, ...student)
  const [tutorNotification] = await ask(tasks.getListNotificationTeacher, ...teacher)
  const [review] = await ask(tasks.getMyReviewStudent, ...student)
  const [statement] = await ask(tasks.getListStatement, ...teacher)
  const news = { course_id: [taught.course_id], title: 'Mats', description: 'Bring your own.' }
  await ask(tasks.getBoardcastNotificationCreate, news, TYPE_TEACHER)
  const notices = await ask(tasks.getBoardcastNotification, ...teacher)
  const studentRooms = await ask(tasks.getListChatStudent, ...student)
  const teacherRooms = await ask(tasks.getListChatTeacher, ...teacher)
  const person = { first_name: 'Ida', last_name: 'Fong', email: 'ida@kelvora.example', phone: '92024203' }
  const registration = { ...person, education: '', certification: '', teacher_experience: '', award: '' }
  const place = {
    course_class_id,
    class_lession_id: '',
    course_type_id: course.course_type_id,
    start_time: '',
    end_time: '',
  }
  const search = { searchRequest: { course_name: 'DSE', type: 2 } as const }
  const swap = { course_title: 'Yoga', course_img_path: '', course_class_code: 'KV27001' }

  const table: Table = {
    AddAndEditCV: { params: { ...resume, type: '1' } },
    AdjustPriceTeacher: { params: detail },
    AllLessonOfStudentRegister: { params: enrolled },
    AllReviewClass: { params: { course_id: '1' } },
    AllStudentOfClass: { params: lesson },
    BoardcastNotificationCreateTeacher: { params: { item: notices.courses } },
    BoardcastNotificationDetailTeacher: { params: { item: notices.pushes[0] } },
    CardFormScreen: {
      params: {
        createPaymentEnrolClassRequest: { ...place, ...emptyAttendee, wallet: 0, public_key: 'pk' },
        approve_method: course.approve_method,
        course,
      },
    },
    CheckInSuccess: { params: { is_checkIn: true } },
    ClassSwapStudent: { params: { isSearchAllCourse: true } },
    ClassSwapTeacher: toSwap,
    ClassSwapTeacherV2: toSwap,
    CourseCalendarStudentDetail: { params: '2027-01-05' },
    CourseCalendarTeacherDetail: { params: '2027-01-05' },
    CourseCategoryDetail: { params: { id: '1', name: 'Music' } },
    CourseDetailStudent: { params: '7' },
    CourseDetailTeacher: { params: taught },
    CourseSwapDetailStudent: { params: { id: '19', classId: '1020' } },
    CreateCoursePayment: { paramsPayment: { course_type_id: '1', table_price_regular_course_id: '1', amount: '100' } },
    DeclineSignUpRequestTeacher: {
      params: { ...enrolled, class_lession_id: '', action: '2', inbox_id: '1' },
    },
    DetailCourseDetailStudent: { params: course },
    EditFavour: { params: { type: '1' } },
    EditIntroduceScreen: { params: { ...profile, type: '1' } },
    EditPassword: { params: { type: '2' } },
    EditProfile: { params: { ...tutorProfile, type: '2' } },
    FilterSearchStudent: search,
    ForgetPasswordSuccess: { params: { isStudent: true } },
    GiftDetailsStudent: { params: gift },
    InstanceChatStudent: { params: studentRooms.detail[0] },
    InstanceChatTeacher: { params: teacherRooms.detail[0] },
    Language: { params: { isStudent: true } },
    LostScreen: { params: { isStudent: true } },
    MoreCourseOfTeacher: { params: course },
    MyCvDetail: { params: resume },
    NotifyDetailStudent: { params: notification },
    NotifyDetailTeacher: { params: tutorNotification },
    PaymentHistoryDetailTeacher: { params: statement },
    PaymentPaypalFail: { params: { isStudent: true } },
    PreviewCourseDetailTeacher: { params: detail },
    PreviewCourseTeacher: { params: course, resume_id: resume.id, form: '' },
    RedeemSuccessStudent: {
      params: {
        Freegift: { gift_name: 'Tote bag' },
        FreegiftRedeem: { coupon: 'KVG1', freegift_qty: 1, stamp_required_qty: 5 },
        FreegiftRedeemLoca: { FreegiftStoreLoca: { address: '1 Nathan Road' } },
      },
    },
    RegisterCourseStudent: { params: course, courseLessonId: '', stamp_class_id: '', redeem_stamp: '' },
    RegisterCourseStudentPrivate: { params: { ...course, course_class_id } },
    RegisterLoadingStudent: undefined,
    RegisterStudent: { params: { type_sign_up: 'SIGN_UP_NORMAL' } },
    RegisterStudentStepTwo: {
      params: { ...person, type_sign_up: 'SIGN_UP_NORMAL', referral_code: '', alreadyAccount: false },
    },
    RegisterTeacher: { params: { type_sign_up: 'SIGN_UP_NORMAL' } },
    RegisterTeacherStepTwo: { params: registration },
    RegisterTeacherStepThree: { params: registration },
    ReportACourseStudent: { params: course },
    ReviewAClassStudent: { params: { ...review, type: '1' } },
    ReviewOfCourse: { params: course },
    ReviewOfTeacher: { params: course },
    SearchSwapLesson: toSwap,
    SettingStudent: { params: profile },
    SettingTeacher: { params: tutorProfile },
    SortSearchStudent: search,
    SwapLessonSuccessStudent: { params: { ...swap, from_lesson_date: '2027-01-05', from_lesson_time: '10:00' } },
    SwappedLessonDetailStudent: { params: { courseDetail: course } },
    TutorCVDetailStudent: { params: { id: resume.id } },
    ViewCV: { params: resume.id },
    ViewMoreCourseHome: { params: { name: 'Recommended', course_section_id: '1' } },
    ViewMoreTutorStudent: { params: { course_section_id: '-1', tutor_type: 1 } },
  }
  const names = Object.keys(routes) as Name[]
  return names.map(name => [name, table[name]] as const)
}
