import { API_BAD_REQUEST_ERROR, API_CONTROLLER_NOT_FOUND, API_SERVER_ERROR } from '@/api/codes'
import { strings, type TextKey } from '@/app/i18n'

const told = [API_SERVER_ERROR, API_CONTROLLER_NOT_FOUND]

/** What the server says. What is wrong with a form may come as a record. */
export const spoken = (message: unknown) => (typeof message === 'string' ? message : strings.errorProcessing)

/** The text for the user: the server's own for its errors, else the one that all failures share. */
export function failureText(failure: unknown, otherwise: TextKey = 'service_not_available'): string {
  const { code, message }: { code?: unknown; message?: unknown } = typeof failure === 'object' && failure ? failure : {}
  if (message && code === API_BAD_REQUEST_ERROR) return spoken(message)
  // A record from a server that broke down doesn't say whether something was done, such as a payment.
  return (told.some(known => known === code) && typeof message === 'string' && message) || strings[otherwise]
}
