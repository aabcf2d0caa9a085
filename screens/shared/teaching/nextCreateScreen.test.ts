import { nextCreateScreen } from './nextCreateScreen'

const proof = { is_exist_br_image: true, is_exist_payment_method: false }
const both = { is_exist_br_image: true, is_exist_payment_method: true }
const resume = [{}]

test.each([
  ['nothing is known of the account', {}, resume, 'CreateCourseAccountVerification'],
  ['a payout account alone', { is_exist_payment_method: true }, resume, 'CreateCourseAccountVerification'],
  [
    'a proof alone is enough for a free plan',
    proof,
    resume,
    'CreateCourseFillDetail',
    'CreateCourseAccountVerification',
  ],
  ['no CV', both, [], 'CreateCourseIntroduceYourself'],
  ['nothing is missing', both, resume, 'CreateCourseFillDetail'],
] as const)('%s', (_, account, resumes, free, paid: string = free) => {
  expect(nextCreateScreen(account, resumes, { needsPayout: false })).toBe(free)
  expect(nextCreateScreen(account, resumes, { needsPayout: true })).toBe(paid)
})
