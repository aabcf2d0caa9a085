import type { Tutor } from '@/api/records'
import { PRIVATE_COURSE_SECTION, SPECIAL_COURSE_SECTION } from '@/app/constants/images'
import { tutorName } from '@/app/rules/tutorName'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'

export const roleOfTutor = ({ Member }: Tutor) => Member?.MemberRole?.[0]

/** The two rows of tutors, by the number that their full list is opened with. */
export const tutorRows = {
  1: {
    label: 'review_average_rating',
    title: 'star_tutor',
    icon: SPECIAL_COURSE_SECTION,
    showsStars: true,
    picture: ({ Member }: Tutor) => Member?.MemberImage?.[0]?.path,
    open(tutor: Tutor) {
      const role = roleOfTutor(tutor)
      if (!tutor.Member || !role) return
      NavigationService.navigate(SCREENS.MoreCourseOfTeacher, { params: { ...role, teacher_id: tutor.Member.id } })
    },
  },
  0: {
    label: 'resume',
    title: 'new_tutor',
    icon: PRIVATE_COURSE_SECTION,
    showsStars: false,
    picture: ({ MemberResumeImage }: Tutor) => MemberResumeImage?.[0]?.path,
    open(tutor: Tutor) {
      if (!tutor.MemberResume) return
      const { id, type = '', gender = '' } = tutor.MemberResume
      NavigationService.navigate(SCREENS.TutorCVDetailStudent, {
        params: { id, type, gender, teacher_name: tutorName(roleOfTutor(tutor)) },
      })
    },
  },
} as const
export type TutorRowNumber = keyof typeof tutorRows
