import { passwordDigest } from './passwordDigest'

test('a password becomes the lower-case digest of its UTF-8 bytes as typed', () => {
  expect(passwordDigest(' 密碼')).toBe('ab63140426d57adf62594d1b36cb1918')
})
