import type { Account, Student, Teacher } from './types'
import { md5 } from './values'

/** The password of every account. */
export const PASSWORD = 'kelvora1'

const account = (id: string, name: string, gender: Account['gender'], details: Partial<Account> = {}): Account => {
  const [firstName, ...rest] = name.split(' ')
  return {
    id,
    email: `${firstName.toLowerCase()}@kelvora.example`,
    password: md5(PASSWORD),
    firstName,
    lastName: rest.join(' '),
    phone: `9${id}4${id}`,
    birthday: `${1970 + (Number(id) % 35)}-0${1 + (Number(id) % 9)}-12`,
    gender,
    picture: `pictures/people/${id}.jpg`,
    referralCode: `${firstName.slice(0, 4).toUpperCase()}${id}`,
    language: 'zho',
    pushes: { course: true, payment: true, promotion: true, maintenance: true },
    ...details,
  }
}
const student = (base: Account, details: Partial<Student> = {}): Student => ({
  ...base,
  credits: 0,
  stamps: 0,
  categoryIds: [],
  districtIds: [],
  favouriteCourseIds: [],
  ...details,
})
const teacher = (base: Account, details: Partial<Teacher> = {}): Teacher => ({
  ...base,
  kind: '0',
  payout: {
    method: '1',
    bankId: '1',
    account: `012-${base.id}-456789`,
    holder: `${base.firstName} ${base.lastName}`.trim(),
  },
  hasProof: true,
  ...details,
})

/** Whom the stand-in phone's social accounts belong to. */
const social: Record<string, Partial<Account>> = { 203: { facebookId: 'fb-hailey' }, 204: { appleId: 'apple-jason' } }

/** Alex and Joyce are the students to sign in as; Joyce teaches too. The others fill classes and reviews. */
export const createStudents = (): Student[] => [
  student(account('201', 'Alex Wong', '1', { birthday: '2008-05-14' }), {
    credits: 320,
    stamps: 26,
    categoryIds: ['1', '4'],
    districtIds: ['150', '102'],
    favouriteCourseIds: ['3', '6', '12'],
  }),
  student(account('202', 'Joyce Lam', '2', { birthday: '1996-11-02' }), {
    credits: 80,
    stamps: 9,
    categoryIds: ['3', '7'],
    districtIds: ['301'],
    favouriteCourseIds: ['1', '14'],
  }),
  ...(
    [
      ['203', 'Hailey Cheung', '2'],
      ['204', 'Jason Yip', '1'],
      ['205', 'Mandy Tse', '2'],
      ['206', 'Oscar Fung', '1'],
      ['207', 'Chloe Ng', '2'],
      ['208', 'Ryan Kwok', '1'],
      ['209', 'Bella Tang', '2'],
      ['210', 'Anson Lau', '1'],
    ] as const
  ).map(([id, name, gender]) => student(account(id, name, gender, social[id]), { credits: 50, stamps: 4 })),
]

/** A person's `lastName` is the whole name in English, and `firstName` the Chinese one, if there is any. */
const person = (id: string, name: string, gender: Account['gender'], details: Partial<Account> = {}) => {
  const base = account(id, name, gender, details)
  return teacher({ ...base, firstName: '', lastName: name })
}

/** Karen is a person and the academy a company; Joyce is also a student. */
export const createTeachers = (): Teacher[] => [
  person('101', 'Karen Chan', '2'),
  teacher(account('102', 'Academy Harbour Arts Academy', '2', { lastName: 'Harbour Arts Academy 海港藝術書院' }), {
    kind: '1',
    payout: { method: '1', bankId: '2', account: '024-102-998877', holder: 'Harbour Arts Academy Limited' },
  }),
  {
    ...person('202', 'Joyce Lam', '2', { birthday: '1996-11-02' }),
    payout: { method: '2', bankId: '', account: '62025202', holder: 'Joyce Lam' },
  },
  person('103', 'Marcus Lee', '1'),
  person('104', 'Priya Nair', '2'),
  person('105', 'Siu Ming Wong', '1', { email: 'siuming@kelvora.example' }),
  person('106', 'Emily Ho', '2'),
]

const newAccount = (id: string, details: Partial<Account>) =>
  account(id, details.firstName ?? '', '', { birthday: '', ...details })
export const newStudent = (id: string, details: Partial<Account>, categoryIds: string[], districtIds: string[]) =>
  student(newAccount(id, details), { categoryIds, districtIds })
export const newTeacher = (id: string, details: Partial<Account>, kind: Teacher['kind'] = '0') =>
  teacher(newAccount(id, details), {
    kind,
    payout: { method: '', bankId: '', account: '', holder: '' },
    hasProof: false,
  })
