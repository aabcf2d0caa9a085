import { execFileSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import path from 'node:path'

const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' })
const onPath = name =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .map(folder => path.join(folder, name))
    .find(file => existsSync(file))

/** Installs the packages when some are missing or the lock file has changed since. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json'
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  run('npm', 'ci', '--no-audit', '--no-fund')
}

const findChromium = () => process.env.CHROMIUM_PATH || onPath('chromium') || onPath('google-chrome')

/** A browser for the tests: the one on PATH or in CHROMIUM_PATH, else Debian's package, else the test tool's own. */
export function installChromium() {
  const found = findChromium()
  if (found) return found
  if (onPath('apt-get') && process.getuid?.() === 0) {
    try {
      run('apt-get', 'update', '-qq')
      run('apt-get', 'install', '-y', '-qq', 'chromium', 'fonts-noto-cjk')
      return findChromium()
    } catch {
      console.log("Debian's Chromium could not be installed")
    }
  }
  run('npx', 'playwright', 'install', 'chromium')
  return undefined
}
