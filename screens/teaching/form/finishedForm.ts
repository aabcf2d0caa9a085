import type { Resume } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { isOfAnyLesson } from '@/app/rules/course'
import type { CourseForm } from './courseForm'
import { asListed } from './listedForm'
import { isLocked, type Listing } from './listing'

/** The CV that stands beside the course, by itself the tutor's first. */
export const chosenResume = <Row extends Pick<Resume, 'id'>>(resumes: readonly Row[], id: string) =>
  resumes.find(resume => isSameId(resume.id, id)) ?? resumes.at(0)

/** Where students choose single lessons, the class has the places of all of them. */
function totals({ vacancy_each_lession, min_number_each_lesson, list_lesson }: CourseForm) {
  const ofAll = (each: string) => String(Number(each) * list_lesson.length)
  return { vacancy: ofAll(vacancy_each_lession), min_number: ofAll(min_number_each_lesson) }
}

/** What has been typed, as it is published: the rest follows from it. */
export const finishedForm = (
  typed: CourseForm,
  listing: Listing,
  resumes: readonly Pick<Resume, 'id'>[],
): CourseForm => ({
  ...(listing.listed ? asListed(typed, listing.listed) : typed),
  ...(isOfAnyLesson(listing) && !isLocked(listing) && totals(typed)),
  member_resume_id: chosenResume(resumes, typed.member_resume_id)?.id ?? typed.member_resume_id,
})
