import type { Task } from '@/state/tasks'
import { startPhone } from '@/state/testPhone'
import { Market } from '../server/market'

/** For tests: a phone before a marketplace of its own. `pushed` hears what the market sends to other phones. */
export function startMarket(tasks: readonly Task[] = []) {
  const market = new Market()
  const pushed = jest.spyOn(market, 'push').mockImplementation(() => {})
  const phone = startPhone({ tasks }, ({ path: target, fields }) => {
    const [path, query] = target.split('?')
    const all = { ...Object.fromEntries(new URLSearchParams(query)), ...fields }
    return market.answer({ path, fields: all, pictures: [], address: 'http://market/' })
  })
  return { ...phone, market, pushed }
}
