import { chromium, type Page } from '@playwright/test'
import { execFileSync } from 'node:child_process'
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'
import { control, signIn } from '@/tests/steps'
import { installChromium } from '../install.mjs'
import { standInSettings } from '../settings.mjs'
import { countComponents } from './drawing'
import { timeOpenings } from './opening'
import { timePerKey } from './typing'

const SPLASH = 1500
const SLOWER = 6
const folder = 'dist/bench'

const expo = (...args: string[]) =>
  execFileSync('npx', ['expo', ...args], {
    env: { ...process.env, ...standInSettings },
    stdio: ['ignore', 'ignore', 'inherit'],
  })

/** The app's own page around another bundle. */
function buildPage(name: 'empty' | 'form') {
  const target = `${folder}/${name}`
  mkdirSync(target, { recursive: true })
  const bundle = `${target}/${name}.js`
  expo(
    'export:embed',
    '--platform',
    'web',
    '--dev',
    'false',
    '--entry-file',
    `dev/bench/${name}.tsx`,
    '--bundle-output',
    bundle,
  )
  const html = readFileSync(`${folder}/web/index.html`, 'utf8')
  writeFileSync(`${target}/index.html`, html.replace(/src="[^"]+\.js"/, `src="/${name}.js"`))
}

async function signInStudent(page: Page) {
  await signIn(page, 'alex@kelvora.example')
  await control(page, 'HomeStudent').waitFor()
}
/** The app, whose home page stands when its first course does, and the least that an app of this stack can be. */
const apps = [
  { folder: `${folder}/web`, control: 'btnTitle0', before: signInStudent },
  { folder: `${folder}/empty`, control: 'home' },
]

/** What the app starts with; parts that are fetched later have files of their own. */
function bundle(target: string): string {
  const files = readdirSync(target, { recursive: true, encoding: 'utf8' })
    .filter(name => /index-.*\.(js|hbc)$/.test(name))
    .map(name => readFileSync(path.join(target, name)))
  const main = files.reduce((one, other) => (other.length > one.length ? other : one))
  const size = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`
  return `${size(main.length)}, compressed ${size(gzipSync(main).length)}`
}

async function bench() {
  for (const platform of ['web', 'android'])
    expo('export', '--source-maps', '--platform', platform, '--output-dir', `${folder}/${platform}`)
  buildPage('empty')
  buildPage('form')
  const browser = await chromium.launch({ executablePath: installChromium() })
  const [app, empty] = await timeOpenings(browser, apps, 7)
  const [slowApp, slowEmpty] = await timeOpenings(browser, apps, 3, SLOWER)
  const keyPress = await timePerKey(browser, `${folder}/form`)
  const drawn = await countComponents(browser, `${folder}/web`)
  await browser.close()

  const beside = (time: number, ofEmptyApp: number) => `${time.toFixed()} ms, an empty app ${ofEmptyApp.toFixed()} ms`
  const figures = {
    'work until the home page stands': beside(app.work, empty.work),
    'ratio (aim: at most 6)': (app.work / empty.work).toFixed(1),
    // By the clock: the other figures hardly feel what else the machine does.
    [`a user's wait for it, ${SPLASH} ms for the splash *`]: beside(app.wait, empty.wait),
    [`the same with a processor ${SLOWER} times slower *`]: beside(slowApp.wait, slowEmpty.wait),
    'a key press among fifty fields (aim: under 16 ms)': `${keyPress.toFixed(1)} ms`,
    'components drawn by the classes tab again (aim: 300)': drawn.tabAgain,
    'and by a course form with 20 lessons (aim: 8000)': drawn.courseForm,
    'and by a day of the class calendar (aim: 1500)': drawn.calendarDay,
    'browser bundle': bundle(`${folder}/web`),
    'Android bundle': bundle(`${folder}/android`),
  }
  for (const [name, figure] of Object.entries(figures)) console.log(name.padEnd(54) + figure)
  console.log('* means little while the machine is busy')
}

void bench()
