import { frame } from '../frames'
import { OtherApps } from './apps'
import { Checkout } from './checkout'
import { Maps } from './places'
import { QrCodes } from './qrCodes'
import { RichText } from './texts'
import { Videos } from './video'

/** What the phone itself can do; each opens by a button, because some ask for a permission. */
export const facilities = [
  frame('QR codes', QrCodes),
  frame('Payment page', Checkout),
  frame('Rich text', RichText),
  frame('Maps', Maps),
  frame('Video', Videos),
  frame('Other apps', OtherApps),
]
