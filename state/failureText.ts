import { API_BAD_REQUEST_ERROR, API_CONTROLLER_NOT_FOUND, API_SERVER_ERROR } from '@/api/codes'
import { strings, type TextKey } from '@/app/i18n'

const told = [API_SERVER_ERROR, API_CONTROLLER_NOT_FOUND, API_BAD_REQUEST_ERROR]

/** The text for the user: the server's own for its errors, else the one that all failures share. */
export function failureText(failure: unknown, otherwise: TextKey = 'service_not_available'): string {
  const { code, message }: { code?: unknown; message?: unknown } = typeof failure === 'object' && failure ? failure : {}
  return (told.some(known => known === code) && typeof message === 'string' && message) || strings[otherwise]
}
