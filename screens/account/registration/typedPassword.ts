import { passwordDigest } from '@/api/passwordDigest'

let digest = ''

/** Takes a registration's password on to its last screen. Route params could be saved or shown; this is memory alone. */
export const typedPassword = {
  keep: (password: string) => void (digest = password && passwordDigest(password)),
  digest: () => digest,
}
