import { plainText } from './plainText'

test.each([
  ['<p>Tea &amp; talk</p>', 'Tea & talk'],
  ['<p>Bring a towel.</p><p>Wear <b>goggles</b>.<br/>Thank you!</p>', 'Bring a towel.\nWear goggles.\nThank you!'],
  ['Ages <12, groups >3 &#8211; caf&eacute;', 'Ages <12, groups >3 – café'],
  ['&lt;b&gt; is no tag', '<b> is no tag'],
  ['<p></p>', ''],
  [null, ''],
])('%s reads %s', (html, text) => expect(plainText(html)).toBe(text))

test('a text of nothing but opened tags is read at once', () => {
  const opened = '<a'.repeat(50_000)
  const start = performance.now()
  expect(plainText(opened)).toBe(opened)
  expect(performance.now() - start).toBeLessThan(500)
})
