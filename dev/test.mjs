import { spawn } from 'node:child_process'
import { installChromium, installPackages } from './install.mjs'
import { standInSettings } from './settings.mjs'

installPackages()
const CHROMIUM_PATH = installChromium() ?? ''

/**
 * Runs one check, and prints what it said when it has ended, so that checks can run side by side. The longest one is heard
 * line by line, which tells how far it is.
 */
const check = (name, command, { isLongest = false, ...settings } = {}) =>
  new Promise(resolve => {
    const started = Date.now()
    const child = spawn(command, { shell: true, env: { ...process.env, CHROMIUM_PATH, FORCE_COLOR: '0', ...settings } })
    const output = []
    const hear = data => (isLongest ? process.stdout.write(data) : output.push(data))
    child.stdout.on('data', hear)
    child.stderr.on('data', hear)
    child.on('close', code => {
      console.log(`\n${code ? 'FAILED' : 'passed'}: ${name} (${Math.round((Date.now() - started) / 1000)} s)`)
      if (output.length && (code || /test/.test(name))) console.log(Buffer.concat(output).toString())
      resolve(code === 0)
    })
  })

const journeys = async () =>
  (await check('browser build', 'npx expo export --platform web --output-dir dist/test', standInSettings)) &&
  check('browser tests', ['npx playwright test', ...chosen].join(' '), { isLongest: true })

/** `npm test -- tests/home.spec.ts` runs those journeys alone. */
const chosen = process.argv.slice(2)
const allChecks = () => [
  check('format', 'npx prettier --check .'),
  check('lint', 'npx eslint . --max-warnings 0'),
  check('types, phone', 'npx tsc --noEmit'),
  check('types, browser', 'npx tsc --noEmit -p tsconfig.web.json'),
  check('unit tests', 'npx jest'),
  check("tests of the phone's own files", 'npx jest --silent -c tests/phone/jest.config.js'),
  journeys(),
]
const results = await Promise.all(chosen.length ? [journeys()] : allChecks())
const passed = results.filter(Boolean).length
console.log(`${passed} passed, ${results.length - passed} failed`)
process.exitCode = passed === results.length ? 0 : 1
