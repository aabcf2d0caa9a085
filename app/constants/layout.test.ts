test.each([
  { iPhone: 'with a notch', top: 47, size: 15 },
  { iPhone: 'without one', top: 20, size: 17 },
])('an iPhone $iPhone draws 2 % of its height as $size points', ({ top, size }) => {
  jest.resetModules()
  jest.doMock('react-native-safe-area-context', () => ({ initialWindowMetrics: { insets: { top } } }))
  const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native')
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 3, fontScale: 1 })
  const { normalize } = jest.requireActual<typeof import('./layout')>('./layout')
  expect(normalize(2)).toBe(size)
})
