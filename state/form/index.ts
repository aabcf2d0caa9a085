export { itemOf } from './itemOf'
export { inEach, missing, type Rule } from './rules'
export { useField, useFormValue } from './useField'
export { useForm, type Form } from './useForm'
