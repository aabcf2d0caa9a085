/**
 * Where the app finds its server. Build settings choose the hosts, the launch property `DEBUG` chooses
 * between staging and production when the app starts.
 */
const settings = {
  staging: {
    api: process.env.EXPO_PUBLIC_STAGING_API || 'https://uat-api.kelvora.example/',
    web: process.env.EXPO_PUBLIC_STAGING_WEB || 'https://uat.kelvora.example',
  },
  production: {
    api: process.env.EXPO_PUBLIC_PRODUCTION_API || 'https://api.kelvora.example/',
    web: process.env.EXPO_PUBLIC_PRODUCTION_WEB || 'https://www.kelvora.example',
  },
}

export const GOOGLE_API_KEY = process.env.EXPO_PUBLIC_GOOGLE_API_KEY || ''
/** Google sign-in needs it on iOS alone: 12 digits, a hyphen, 32 characters and Google's fixed ending. */
export const GOOGLE_IOS_CLIENT = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT || ''
/** Customer service answers chats at this number: international, digits only. */
export const SUPPORT_WHATSAPP = process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP || '85235001234'
/** Where a new version is. The App Store knows the app by a number, which it gives out at the registration. */
export const STORE_PAGES = {
  android: 'market://details?id=com.brenmoor.kelvora.app',
  ios: `https://apps.apple.com/app/id${process.env.EXPO_PUBLIC_APP_STORE_ID || ''}`,
}
/** A helper that plays the phone where a browser has nothing. */
export const PHONE_HELPER = process.env.EXPO_PUBLIC_PHONE || ''
export const WEB_HOSTS = [settings.production.web, settings.staging.web]

export const config = { DEBUG: false, BASE_URL: '', SHARE_URL: '' }

/** In a browser the server may be the one that the page comes from. */
const absolute = (address: string) => (address.startsWith('/') ? location.origin + address : address)

/** Anything but a missing property or the text "false" means a debug run. */
export function configure(launchProperty: unknown) {
  config.DEBUG = launchProperty !== undefined && launchProperty !== null && launchProperty !== 'false'
  const { api, web } = config.DEBUG ? settings.staging : settings.production
  config.BASE_URL = absolute(api.endsWith('/') ? api : `${api}/`)
  config.SHARE_URL = `${web}/mobile-share?a=${config.DEBUG ? 'tshare' : 'lshare'}`
}

export type ShareKind = 'detail' | 'cv' | 'freeGift' | 'referralCodeStudent' | 'referralCodeTeacher'
export const shareLink = (kind: ShareKind, id: string | number) => `${config.SHARE_URL}&q=${kind}&id=${id}`

/** A picture's address from its path in a server record. One from elsewhere, be it Facebook or the phone, has its own. */
export const serverPicture = (path: string) => (/^[a-z]+:/i.test(path) ? path : config.BASE_URL + path)
