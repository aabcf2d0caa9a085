import { md5 } from 'js-md5'

/** The only form in which a password leaves the phone: the digest of exactly what was typed. */
export const passwordDigest = (password: string) => md5(password)
