import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { actionTypes } from './actionTypes'
import { startPhone } from './testPhone'
import { useSlice } from './useSlice'

test('a component redraws for the fields that it read last, and misses no change of a field that it begins to read', async () => {
  const { store } = startPhone({ tasks: [] }, () => undefined)
  const drawn: string[] = []
  function Screen({ alsoLoading }: { alsoLoading: boolean }) {
    const slice = useSlice('getPopularKeywordSearches')
    drawn.push(alsoLoading ? `${slice.cause} ${slice.loading}` : slice.cause)
    return null
  }
  const draw = (alsoLoading: boolean) => (
    <Provider store={store}>
      <Screen alsoLoading={alsoLoading} />
    </Provider>
  )
  const types = actionTypes.GET_POPULAR_KEYWORD_SEARCHES
  const end = (cause: string) => act(async () => void store.dispatch({ type: types.FAILURE, response: cause }))
  const begin = () => act(async () => void store.dispatch({ type: types.REQUEST }))

  let screen!: ReturnType<typeof create>
  await act(async () => void (screen = create(draw(false))))
  await begin()
  expect(drawn).toEqual([''])
  await act(async () => screen.update(draw(true)))
  await end('')
  await end('Too late')
  await act(async () => screen.update(draw(false)))
  await begin()
  await begin()
  expect(drawn).toEqual(['', ' true', ' false', 'Too late false', 'Too late', ''])
})
