/** Points a build at the server that its page comes from, which plays the phone too. */
export const standInSettings = {
  // What `.env.local` says is meant for phones.
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_PRODUCTION_API: '/',
  EXPO_PUBLIC_STAGING_API: '/',
  EXPO_PUBLIC_PHONE: '/phone',
}
