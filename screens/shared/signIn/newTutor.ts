/** A new tutor has no CV and no payout account yet. */
export const newTutor = {
  education: [],
  award: [],
  certification: [],
  teacher_experience: [],
  picture: [],
  number_pic: 0,
  payment_id: '',
  bank_account: '',
  bank_information: '',
}
