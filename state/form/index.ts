export { formReducer } from './reducer'
export { missing, useField, useForm, type Form } from './useForm'
