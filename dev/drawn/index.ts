import { execFile, execFileSync } from 'node:child_process'
import { cpSync, mkdirSync, readFileSync, rmSync } from 'node:fs'
import path from 'node:path'
import { promisify } from 'node:util'
import { installPackages } from '../install.mjs'
import { differences } from './differences'

const folder = path.resolve('dist/drawn')

/** Every page of the app in `cwd`, as a phone draws it. */
async function draw(cwd: string, name: string) {
  const DRAWN = `${folder}/${name}.txt`
  const pages = ['--silent', '-c', 'tests/phone/jest.config.js', '--testMatch', '<rootDir>/dev/drawn/pages.tsx']
  await promisify(execFile)(path.resolve('node_modules/.bin/jest'), pages, { cwd, env: { ...process.env, DRAWN } })
  return readFileSync(DRAWN, 'utf8')
}

/** Prints which pages the working tree draws otherwise than a commit, and what differs. */
async function compare(commit = 'HEAD') {
  installPackages()
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
  process.on('SIGINT', () => process.exit())
  const before = `${folder}/before`
  mkdirSync(before, { recursive: true })
  execFileSync('tar', ['x', '-C', before], { input: execFileSync('git', ['archive', commit], { maxBuffer: Infinity }) })
  // Both are drawn by the same hand.
  cpSync('dev/drawn', `${before}/dev/drawn`, { recursive: true })
  const [then, now] = await Promise.all([draw(before, 'then'), draw('.', 'now')])
  console.log(differences(then, now))
}

void compare(process.argv[2])
