import { changeField, dropForm, fillForm, formReducer, submitForm } from './reducer'

const after = (...actions: Parameters<typeof formReducer>[1][]) => actions.reduce(formReducer, {})

test('a form keeps what is typed until it is filled anew or dropped', () => {
  const typed = [fillForm('profile', { email: 'a@b.hk', phone: '' }), changeField('profile', 'phone', '91234567')]
  const failed = after(...typed, submitForm('profile', true))
  expect(failed).toEqual({ profile: { values: { email: 'a@b.hk', phone: '91234567' }, submitFailed: true } })
  expect(formReducer(failed, fillForm('profile', { email: '' }))).toEqual({
    profile: { values: { email: '' }, submitFailed: false },
  })
  expect(formReducer(failed, dropForm('profile'))).toEqual({})
})

test('forms do not touch each other, and other actions touch none', () => {
  const both = after(changeField('one', 'name', 'a'), changeField('two', 'name', 'b'))
  expect(formReducer(both, changeField('two', 'name', 'c')).one).toBe(both.one)
  expect(formReducer(both, { type: 'other' })).toBe(both)
})
