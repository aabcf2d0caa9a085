import * as mockFs from 'node:fs'
import { tmpdir } from 'node:os'
import * as mockPath from 'node:path'
import { fileStore } from '.'

const mockDisk = { root: '', stopsAtMove: 0 }

/** Moves as the phones do: the target goes first. `stopsAtMove` cuts the power at that move. */
jest.mock('expo-file-system', () => {
  class Entry {
    path: string
    constructor(...parts: (string | Entry)[]) {
      this.path = mockPath.join(...parts.map(part => (typeof part === 'string' ? part : part.path)))
    }
    get name() {
      return mockPath.basename(this.path)
    }
    get exists() {
      return mockFs.existsSync(this.path)
    }
    create = () => mockFs.mkdirSync(this.path, { recursive: true })
    write = (text: string) => mockFs.writeFileSync(this.path, text)
    text = async () => mockFs.readFileSync(this.path, 'utf8')
    rename = (name: string) => this.moveTo(mockPath.join(mockPath.dirname(this.path), name))
    move = async (target: Entry) => {
      mockFs.rmSync(target.path, { force: true })
      this.moveTo(target.path)
    }
    moveTo(path: string) {
      if (--mockDisk.stopsAtMove === 0) throw new Error('power cut')
      mockFs.renameSync(this.path, path)
      this.path = path
    }
  }
  return {
    File: Entry,
    Directory: Entry,
    Paths: {
      get document() {
        return mockDisk.root
      },
    },
  }
})
jest.mock('expo-secure-store', () => ({}))
jest.mock('@react-native-async-storage/async-storage', () => ({}))

beforeEach(() => {
  mockDisk.root = mockFs.mkdtempSync(mockPath.join(tmpdir(), 'files-'))
  mockDisk.stopsAtMove = 0
})
afterEach(() => mockFs.rmSync(mockDisk.root, { recursive: true }))

test.each([1, 2])('a first save that is cut off at move %i leaves no folder that hides older layouts', async move => {
  mockDisk.stopsAtMove = move
  await expect(fileStore.write('root', 'new')).rejects.toThrow('power cut')
  expect(await fileStore.exists()).toBe(false)
})

test.each([
  [1, 'old'],
  [2, 'new'],
])('a later save that is cut off at move %i leaves the whole %s text', async (move, text) => {
  await fileStore.write('root', 'old')
  mockDisk.stopsAtMove = move
  await expect(fileStore.write('root', 'new')).rejects.toThrow('power cut')
  expect(await fileStore.read('root')).toBe(text)
})

test('saves asked for at once end with the last one, also after a failed one', async () => {
  mockDisk.stopsAtMove = 1
  const saves = await Promise.allSettled(['1', '2', '3'].map(text => fileStore.write('root', text)))
  expect(saves.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled'])
  expect(await fileStore.read('root')).toBe('3')
})
