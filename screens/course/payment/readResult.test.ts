import { readResult } from './readResult'

test.each([
  ['{"status":200,"params":{"price":180}}', { ending: 'paid', plan: { price: 180 } }],
  ['{"status":200}', { ending: 'paid' }],
  ['{"status":200,"params":null}', { ending: 'paid' }],
  ['{"status":"200"}', { ending: 'unpaid' }],
  ['{"status":300,"params":{}}', { ending: 'unpaid' }],
  ['null', { ending: 'unpaid' }],
  ['', { ending: 'unreadable' }],
  ['Bad gateway', { ending: 'unreadable' }],
])('a last page that says %j', (text, result) => expect(readResult(text)).toEqual(result))
