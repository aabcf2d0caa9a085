import { execFileSync } from 'node:child_process'
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'
import { chromium, type Browser, type Page } from '@playwright/test'
import { combineReducers, createStore } from 'redux'
import { reducers } from '@/state/slices'
import { control, signIn } from '@/tests/steps'
import { installChromium } from '../install.mjs'
import { createMarketServer } from '../server'
import { standInSettings } from '../settings.mjs'
import { timePerKey } from './typing'

const SPLASH = 1500
const ROUNDS = 9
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

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]

/** Milliseconds from opening the page to seeing an element, on a phone that has the app from an earlier day. */
async function timeToSee(browser: Browser, app: string, testId: string, firstDay = async (_: Page) => {}) {
  const server = createMarketServer({ app: { folder: app } })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(await server.listen())
  await firstDay(page)
  const times: number[] = []
  for (let round = 0; round < ROUNDS; round++) {
    // The round before is still loading its pictures.
    await page.waitForTimeout(1000)
    await page.reload({ waitUntil: 'commit' })
    // Asked in the page at each frame: when can the element first be touched?
    const seen = await page.waitForFunction(
      id => {
        const element = document.querySelector(`[data-testid="${id}"]`)
        const { x, y, width, height } = element?.getBoundingClientRect() ?? new DOMRect()
        return element?.contains(document.elementFromPoint(x + width / 2, y + height / 2)) && performance.now()
      },
      testId,
      { polling: 'raf' },
    )
    times.push(Number(await seen.jsonValue()))
  }
  await page.close()
  await server.close()
  return median(times)
}
async function member(page: Page) {
  await signIn(page, 'alex@kelvora.example')
  await control(page, 'HomeStudent').waitFor()
}

function dispatchTime() {
  const store = createStore(combineReducers(reducers))
  const run = (actions: number) => {
    const started = performance.now()
    for (let count = 0; count < actions; count++)
      store.dispatch({ type: 'KELVORA/GET_WALLET_SUCCESS', response: count })
    return (performance.now() - started) / actions
  }
  run(2000)
  return run(20000)
}

function bundle(target: string): string {
  const [file] = readdirSync(target, { recursive: true, encoding: 'utf8' }).filter(name =>
    /index-.*\.(js|hbc)$/.test(name),
  )
  const name = path.join(target, file)
  const size = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`
  return `${size(statSync(name).size)}, compressed ${size(gzipSync(readFileSync(name)).length)}`
}

async function bench() {
  for (const platform of ['web', 'android'])
    expo('export', '--platform', platform, '--output-dir', `${folder}/${platform}`)
  buildPage('empty')
  buildPage('form')
  const browser = await chromium.launch({ executablePath: installChromium() })
  const app = (await timeToSee(browser, `${folder}/web`, 'HomeStudent', member)) - SPLASH
  const empty = await timeToSee(browser, `${folder}/empty`, 'home')
  const keyPress = await timePerKey(browser, `${folder}/form`)
  await browser.close()

  console.log(`from opening to the student's home, less the splash   ${app.toFixed()} ms`)
  console.log(`an empty app of the same stack                        ${empty.toFixed()} ms`)
  console.log(`ratio (aim: at most 1.5)                              ${(app / empty).toFixed(2)}`)
  console.log(`a key press among fifty fields (aim: under 16 ms)     ${keyPress.toFixed(1)} ms`)
  console.log(`one action through all reducers (aim: under 0.05 ms)  ${dispatchTime().toFixed(3)} ms`)
  console.log(`browser bundle                                        ${bundle(`${folder}/web`)}`)
  console.log(`Android bundle                                        ${bundle(`${folder}/android`)}`)
}

void bench()
