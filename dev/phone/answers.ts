import type { Apple } from '@/app/platform/apple/types'
import type { CardResult } from '@/app/platform/card/types'
import type { FacebookProfile } from '@/app/platform/facebook'
import type { PictureSource } from '@/app/platform/picture/types'
import type { PushData } from '@/app/platform/push/types'
import type { Phone } from './phones'

/** A value, an error to fail with, or a function that works either out. */
type Answer<Value, Values extends unknown[] = []> =
  Value | Error | ((phone: Phone, ...values: Values) => Value | Error | Promise<Value>)

export type Answers = {
  'push.askPermission': Answer<boolean>
  'push.token': Answer<string>
  'push.launching': Answer<PushData | null>
  'push.setBadge': Answer<void, [count: number]>
  'links.canOpen': Answer<boolean, [url: string]>
  'links.open': Answer<void, [url: string]>
  'facebook.logIn': Answer<{ cancelled: boolean }, [permissions: string[]]>
  'facebook.token': Answer<string>
  'facebook.me': Answer<FacebookProfile, [token: string]>
  'facebook.logOut': Answer<void>
  'apple.available': Answer<boolean>
  'apple.request': Answer<Awaited<ReturnType<Apple['request']>>>
  'apple.state': Answer<string, [user: string]>
  'google.isSignedIn': Answer<boolean>
  'google.signIn': Answer<void>
  'google.tokens': Answer<{ accessToken: string }>
  'google.signOut': Answer<void>
  'card.open': Answer<CardResult, [publicKey: string]>
  /** A picture's path on the server, '' from a user who gives up or refuses the camera, null for a file of the browser's. */
  'picture.pick': Answer<string | null, [from: PictureSource]>
}

/** The wallet app takes the money and returns by the link that reports it. */
function payInWallet(phone: Phone, url: string) {
  const [, flow, paymentId] = /^payme:.*[?&]flow=(\w+)&paymentRequestId=([\w-]+)$/.exec(url) ?? []
  if (!paymentId) return
  setTimeout(() => {
    phone.charge(paymentId)
    phone.send('link', { url: `kelvoraapp://${flow}_success?paymentRequestId=${paymentId}` })
  }, 1500)
}

export const defaultAnswers: Answers = {
  'push.askPermission': true,
  'push.token': phone => phone.token,
  'push.launching': null,
  'push.setBadge'(phone, count) {
    phone.badge = count
  },
  'links.canOpen': true,
  'links.open': payInWallet,
  'facebook.logIn': { cancelled: false },
  'facebook.token': 'facebook-token',
  'facebook.me': {
    id: 'fb-hailey',
    name: 'Hailey Cheung',
    first_name: 'Hailey',
    last_name: 'Cheung',
    email: 'hailey@kelvora.example',
  },
  'facebook.logOut': undefined,
  'apple.available': true,
  'apple.request': { user: 'apple-jason', identityToken: 'apple-token', email: 'jason@kelvora.example' },
  'apple.state': 'authorized',
  'google.isSignedIn': phone => phone.isGoogleSignedIn,
  'google.signIn'(phone) {
    phone.isGoogleSignedIn = true
  },
  'google.tokens': { accessToken: 'google-token' },
  'google.signOut'(phone) {
    phone.isGoogleSignedIn = false
  },
  'card.open': { id: 'pm_card', type: 'card' },
  'picture.pick': null,
}
