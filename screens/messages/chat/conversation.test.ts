import type { ChatMessage } from '@/api/records'
import { proposal } from '@/app/constants/chat'
import { answered, askedFor, conversation, notIn, type News } from './conversation'

const say = (content: string, more: Partial<News> = {}): News => ({
  ...{ content, is_json: '2', position: 2, avatar: '', kind: '3' },
  ...more,
})
const offer = (content: string, start_time = '2027-03-05 09:00:00') =>
  say(content, { is_json: '1', kind: '2', start_time, end_time: '2027-03-05 10:00:00' })
const sending = { state: 'sending' } as const
const texts = (messages: ChatMessage[]) => messages.map(({ content }) => content)

test('what is written shows at once, newest first; answers and withdrawals change the offer before them', () => {
  const { waiting, accepted, declined, withdrawn } = proposal
  const later = '2027-03-06 09:00:00'
  const loaded = [say('old'), offer(waiting), offer(waiting, later)]
  const shown = (...news: News[]) => texts(conversation(loaded, news))
  expect(shown(say('new'), offer(accepted))).toEqual(['new', 'old', accepted, waiting])
  expect(shown(offer(withdrawn), offer(waiting), offer(declined, later))).toEqual([waiting, 'old', declined])
  expect(shown(say(declined), say(withdrawn))).toEqual([declined, 'old', waiting, waiting])
})

test('each outcome belongs to the oldest message under way', () => {
  const news = [say('there'), say('one', sending), offer(proposal.accepted), say('two', sending)]
  const states = (all: News[]) => all.map(({ content, state }) => [content, state].filter(Boolean).join(' '))
  const after = answered(answered(news, false), true)
  expect(states(after)).toEqual(['there', 'one failed', proposal.accepted, 'two'])
  expect(answered([{ ...offer(proposal.accepted), ...sending }], false)).toEqual([])
})

test.each<[string, News[], string[], string[]]>([
  ['what was there before it', [say('a'), say('b')], ['b', 'a'], []],
  ['even if the server changed it', [say('a ')], ['a'], []],
  ['what came with it', [say('a', sending), say('b', sending)], ['a', 'x'], ['b']],
  ['the same text only as often as it came', [say('ok', sending), say('ok', sending)], ['ok', 'x'], ['ok']],
  ['nothing that failed', [say('a', { state: 'failed' })], ['a'], ['a']],
])('a load takes over %s', (_, news, loaded, left) => {
  expect(
    texts(
      notIn(
        loaded.map(content => say(content)),
        askedFor(news),
      ),
    ),
  ).toEqual(left)
})
