import type { MemberProfile } from '@/api/records'
import { TYPE_STUDENT } from '@/app/constants/codes'
import type { Account, Enrolment } from '../market/types'
import { text } from '../market/values'
import { hasPlace } from '../market/world'
import { done, refuse, type Context, type Handlers } from './handler'
import { commissionOf, feeOf, figures, isEarned, sum } from './histories'
import { isAhead, lessonsHeld } from './lessons'
import { teacherRating } from './rows'
import { idList } from './signIn'

const texts = {
  profileSaved: text('Your profile has been updated.', '個人資料已更新。'),
  passwordSaved: text('Your password has been changed.', '密碼已更改。'),
  wrongPassword: text('The current password is wrong.', '現在密碼不正確。'),
  interestsSaved: text('Your interests have been saved.', '喜好已儲存。'),
}

/** A teacher's income: still to be paid out, paid out so far, and the part of the first that lies in lessons to come. */
function income(context: Context) {
  const { world, teacher } = context
  const net = (fees: number[]) => {
    const all = Math.round(sum(fees))
    return all - commissionOf(all)
  }
  const own = world.enrolments.filter(row => isEarned(row) && world.courseOf(row).teacherId === teacher.id)
  const shareAhead = (row: Enrolment) => {
    const lessons = lessonsHeld(row, world)
    return lessons.filter(isAhead).length / (lessons.length || 1)
  }
  const statements = world.statements.filter(({ teacherId }) => teacherId === teacher.id)
  return {
    total_amount: net(own.map(feeOf)),
    paid: sum(statements.map(statement => figures(statement, context).net_income)),
    not_paid: net(own.map(row => feeOf(row) * shareAhead(row))),
  }
}

function profile(context: Context): MemberProfile {
  const { world, role, account } = context
  const isStudent = role === TYPE_STUDENT
  return {
    Member: isStudent
      ? {
          total_stamp: context.student.stamps,
          number_of_registered_course: world.enrolments.filter(row => row.studentId === account.id && hasPlace(row))
            .length,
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

/** Not everybody says. */
export const genderOf = (code: string): Account['gender'] => (code === '1' || code === '2' ? code : '')

/** A member's two sides have one picture. */
const sidesOf = ({ id }: Account, { world }: Context) =>
  [...world.students, ...world.teachers].filter(account => account.id === id)

export const profiles: Handlers = {
  getProfile: (_, context) => profile(context),
  updateProfile(form, context) {
    const { account, pictures, say } = context
    Object.assign(account, {
      email: form.email || account.email,
      firstName: form.first_name,
      lastName: form.last_name,
      phone: form.phone,
      gender: genderOf(form.gender),
      birthday: form.dob.replaceAll('/', '-'),
    })
    for (const side of sidesOf(account, context)) side.picture = pictures[0] ?? side.picture
    return done(say(texts.profileSaved))
  },
  updatePassword({ current_password, new_password }, { account, say }) {
    if (account.password && account.password !== current_password) refuse(say(texts.wrongPassword))
    account.password = new_password
    return done(say(texts.passwordSaved))
  },
  getInterest: (_, { student: { categoryIds, districtIds } }) => ({
    Member: { category_interest: JSON.stringify(categoryIds), district_interest: JSON.stringify(districtIds) },
  }),
  updateFavour({ category_interest, district_interest }, { student, say }) {
    student.categoryIds = idList(category_interest)
    student.districtIds = idList(district_interest)
    return done(say(texts.interestsSaved))
  },
  /** Somebody at the marketplace reads these. */
  submitForm: ({ school_title, course_title }) => {
    console.log(`A shared class: ${course_title}, ${school_title}`)
    return {}
  },
}
