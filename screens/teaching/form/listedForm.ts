import type { TaughtLesson, TeacherClassDetail } from '@/api/records'
import { serverPicture } from '@/app/constants/config'
import { momentText } from '@/app/rules/moments'
import { plainText } from '@/app/rules/plainText'
import { isOwnLesson } from '../class/openedClass'
import { emptyForm, emptyVenue, asText, fill, type CourseForm } from './courseForm'
import { courseFields, eachField } from './fields'

const lessonRow = ({ id, start_time, end_time, max_lesson_can_swap }: TaughtLesson) => ({
  id,
  date_lesson: momentText(start_time, 'YYYY-MM-DD'),
  start_time: momentText(start_time, 'HH:mm'),
  end_time: momentText(end_time, 'HH:mm'),
  max_lesson_can_swap: asText(max_lesson_can_swap),
})

/** A class as the form holds it. Listed anew, it gets new lessons and venues. */
export function listedForm(listed: TeacherClassDetail, isEdited: boolean, lessons: number): CourseForm {
  const { Course, CourseClass } = listed
  return {
    ...emptyForm(lessons),
    ...eachField(name => asText(courseFields[name].from(listed))),
    member_resume_id: asText(Course.member_resume_id),
    listImages: (Course.image ?? []).map(({ image_type_id, path, width, height, size }) => ({
      id: image_type_id,
      image: {
        uri: serverPicture(path),
        type: 'image/jpeg',
        width: Number(width) || 0,
        height: Number(height) || 0,
        size: Number(size) || 0,
      },
    })),
    ...(isEdited && {
      list_lesson: CourseClass[0].class_lession.filter(isOwnLesson).map(lessonRow),
      list_class: CourseClass.map(row => fill(emptyVenue, row)),
    }),
  }
}

/** The server's rich texts are edited as plain words; what is left as it was goes back as it came. */
export const asPlain = (form: CourseForm): CourseForm => ({ ...form, ...eachField(name => plainText(form[name])) })
export const asListed = (form: CourseForm, listed: CourseForm): CourseForm => ({
  ...form,
  ...eachField(name => (plainText(listed[name]) === form[name] ? listed[name] : form[name])),
})

/** What has been typed, but for all that students rely on: that is as it is listed. */
export const withPromises = (typed: CourseForm, listed: CourseForm): CourseForm => ({
  ...typed,
  ...eachField(name => (courseFields[name].isPromised ? listed : typed)[name]),
  list_class: listed.list_class,
  list_lesson: listed.list_lesson.map(lesson => {
    const { max_lesson_can_swap } = typed.list_lesson.find(({ id }) => id === lesson.id) ?? lesson
    return { ...lesson, max_lesson_can_swap }
  }),
})
