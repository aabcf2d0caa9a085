import { noPreferences, type Preferences } from '../preferences/preferences'

let chosen = noPreferences

/** What a new student likes, for as long as the registration is open: whoever goes back a page finds it again. */
export const firstPreferences = {
  keep: (preferences: Preferences) => void (chosen = preferences),
  chosen: () => chosen,
}
