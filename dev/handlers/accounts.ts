import type { Account } from '../market/types'
import { dateText, dayAt, text } from '../market/values'
import { done, refuse, type Context, type Handlers } from './handler'
import { freeClassRow, openCourses } from './rows'
import { idList } from './signIn'

const texts = {
  profileSaved: text('Your profile has been updated.', '個人資料已更新。'),
  passwordSaved: text('Your password has been changed.', '密碼已更改。'),
  wrongPassword: text('The current password is wrong.', '現有密碼不正確。'),
  stamps: text('Every enrolment earns stamps. Trade them for lessons and gifts.', '每次報名可獲印花，換領課堂及禮品。'),
  interestsSaved: text('Your interests have been saved.', '興趣已儲存。'),
}

/** A member's two sides have one password and one picture. */
const sidesOf = ({ id }: Account, { world }: Context) =>
  [...world.students, ...world.teachers].filter(account => account.id === id)

export const accounts: Handlers = {
  updateProfile(form, context) {
    const { account, pictures, say } = context
    Object.assign(account, {
      email: form.email || account.email,
      firstName: form.first_name,
      lastName: form.last_name,
      phone: form.phone,
      gender: form.gender === '2' ? '2' : '1',
      birthday: form.dob,
    })
    for (const side of sidesOf(account, context)) side.picture = pictures[0] ?? side.picture
    return done(say(texts.profileSaved))
  },
  updatePassword({ current_password, new_password }, context) {
    const { account, say } = context
    if (account.password && account.password !== current_password) refuse(say(texts.wrongPassword))
    for (const side of sidesOf(account, context)) side.password = new_password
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

  getMyStamp: (_, context) => ({
    total_stamp: context.student.stamps,
    stamp_due_date: dateText(dayAt(180)),
    content: context.say(texts.stamps),
    detail: openCourses(context.world)
      .filter(({ stampPrice }) => stampPrice)
      .map(course => freeClassRow(course, context)),
  }),
}
