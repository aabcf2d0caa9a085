/** What the user has typed into one form. */
export type FormState = { values: Record<string, string>; submitFailed: boolean }
/** The forms on screen by their name. */
export type FormSlice = Record<string, FormState | undefined>

type FormAction =
  | { type: 'FORM/FILL'; form: string; values: Record<string, string> }
  | { type: 'FORM/CHANGE'; form: string; field: string; value: string }
  | { type: 'FORM/SUBMIT'; form: string; failed: boolean }
  | { type: 'FORM/DROP'; form: string }

export const fillForm = (form: string, values: Record<string, string>): FormAction => ({
  type: 'FORM/FILL',
  form,
  values,
})
export const changeField = (form: string, field: string, value: string): FormAction => ({
  type: 'FORM/CHANGE',
  form,
  field,
  value,
})
export const submitForm = (form: string, failed: boolean): FormAction => ({ type: 'FORM/SUBMIT', form, failed })
export const dropForm = (form: string): FormAction => ({ type: 'FORM/DROP', form })

const isFormAction = (action: { type: string }): action is FormAction => action.type.startsWith('FORM/')

export function formReducer(state: FormSlice = {}, action: { type: string }): FormSlice {
  if (!isFormAction(action)) return state
  const { [action.form]: form = { values: {}, submitFailed: false }, ...others } = state
  switch (action.type) {
    case 'FORM/FILL':
      return { ...state, [action.form]: { values: action.values, submitFailed: false } }
    case 'FORM/CHANGE':
      return { ...state, [action.form]: { ...form, values: { ...form.values, [action.field]: action.value } } }
    case 'FORM/SUBMIT':
      return { ...state, [action.form]: { ...form, submitFailed: action.failed } }
    case 'FORM/DROP':
      return others
  }
}
