import { writeFileSync } from 'node:fs'
import { StyleSheet } from 'react-native'
import { act, type ReactTestInstance } from 'react-test-renderer'
import { TAB_BARS, type ScreenName } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { everyRoute } from '@/tests/phone/routes'
import { startApp } from '@/tests/phone/startApp'

for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {})

const told = new Set(
  `accessibilityLabel accessibilityRole accessibilityState editable keyboardType maxLength numberOfLines placeholder
  resizeMode secureTextEntry source src testID text value`.split(/\s+/),
)

/** An element on one line: what it is, what it says and how it looks. */
function line({ type, props, children }: ReactTestInstance) {
  const shown = Object.entries(props).filter(([name, value]) => told.has(name) && value !== undefined)
  const style = Object.entries(StyleSheet.flatten(props.style) ?? {})
  const words = children.filter(child => typeof child === 'string').join('')
  return [
    type,
    JSON.stringify(words),
    ...[shown, style].map(row => JSON.stringify(Object.fromEntries(row.sort()))),
  ].join(' ')
}

test('every page is drawn', async () => {
  const app = await startApp()
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.student, 'The student')
  await app.open('LoginTeacher')
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.teacher, 'The tutor')

  const lines: string[] = []
  async function draw(
    screen: ScreenName,
    params?: object,
    name = `${screen} ${JSON.stringify(params ?? '').slice(0, 40)}`,
  ) {
    await app.open(screen, params)
    // Some lead on at once, and are still about to close. Of a tab bar's pages only the opened one counts.
    const front = app.pages().at(-1) ?? screen
    const shown = front in TAB_BARS ? screen : front
    const page = app.drawn().findLast(({ props }) => props.testID === `screen-${shown}`)
    lines.push(`=== ${name}`, ...(page ? app.drawn(page).map(line) : []))
  }
  for (const [screen, params] of await everyRoute()) await draw(screen, params)
  for (const id of ['1', '2', '3', '4', '6', '9', '12']) await draw('CourseDetailStudent', { params: id })
  for (const side of ['StudentNavigator', 'TeacherNavigator'] as const) {
    for (const tab of TAB_BARS[side]) {
      await act(async () => NavigationService.reset(side))
      await draw(tab, undefined, `${side}, ${tab}`)
    }
  }
  writeFileSync(process.env.DRAWN!, lines.join('\n'))
})
