import { google } from '@/app/platform/google'

/** Leave to write into the user's Google calendar. Nothing comes back from a user who turns away from the sign-in. */
export async function calendarAccess(hasTried = false): Promise<string | undefined> {
  try {
    if (!(await google.isSignedIn())) await google.signIn()
  } catch (refusal) {
    return void console.log(refusal)
  }
  try {
    return (await google.tokens()).accessToken
  } catch (failure) {
    if (hasTried) throw failure
    // The sign-in of an earlier day may count no longer.
    await google.signOut()
    return calendarAccess(true)
  }
}
