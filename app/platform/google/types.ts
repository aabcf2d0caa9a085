/** Google sign-in for the user's calendar. */
export type Google = {
  isSignedIn: () => Promise<boolean>
  signIn: () => Promise<void>
  tokens: () => Promise<{ accessToken: string }>
  signOut: () => Promise<void>
}
