import type { Store, UnknownAction } from 'redux'
import { roles, type Role } from '@/state/roles'
import type { Auth } from '@/state/session/auth'
import { persistedSlices, type RootState, type SliceName } from '@/state/slices'
import { fileStore, keyValueStore, secretStore } from './platform/storage'

type Saved = { auth?: Partial<Auth> } & Record<string, unknown>

const KEY = 'root'
/** Entries of the oldest layout, one for each slice. */
const OLDEST = 'persist:'
/** The oldest layout held two slices more than are saved now. */
const oldestSlices = new Set<string>([...persistedSlices, 'getListChat', 'getNumberNotificationUnread'])

const RESTORE = 'RESTORE'

/** Nothing when the text is no record of slices. */
function parse(text: string | null): Saved | null {
  try {
    const saved: unknown = JSON.parse(text ?? '')
    return typeof saved === 'object' ? (saved as Saved) : null
  } catch {
    return null
  }
}

async function readOldest(): Promise<Saved> {
  const keys = (await keyValueStore.keys()).filter(
    key => key.startsWith(OLDEST) && oldestSlices.has(key.slice(OLDEST.length)),
  )
  const entries = keys.map(async key => {
    try {
      return [key.slice(OLDEST.length), JSON.parse((await keyValueStore.read(key)) || 'null')]
    } catch {
      return [key.slice(OLDEST.length), null]
    }
  })
  return Object.fromEntries(await Promise.all(entries))
}

/** Finds the newest layout on the phone: the file store, the key-value store's one entry, or its entries by slice. */
async function read(): Promise<Saved> {
  if (!(await fileStore.exists())) return parse(await keyValueStore.read(KEY)) ?? readOldest()
  const text = await fileStore.read(KEY)
  const saved = parse(text)
  if (text && !saved) await fileStore.write(`${KEY}.unreadable`, text)
  return saved ?? {}
}

/** The session tokens live in the phone's protected storage and nowhere else. */
const tokenKey = (role: Role['name']) => `${role}.token`

async function withTokens(saved: Saved): Promise<Saved> {
  const auth: Partial<Auth> = { ...saved.auth }
  for (const { name, memberId } of Object.values(roles)) {
    const user = auth[name]
    if (!user || user.token) continue
    const token = await secretStore.read(tokenKey(name))
    // A browser forgets the token with its tab; without one nobody is signed in.
    if (token === null) Object.assign(auth, { [name]: '', [memberId]: '' })
    else auth[name] = { ...user, token }
  }
  return saved.auth ? { ...saved, auth } : saved
}
const dropToken = (key: string, value: unknown) => (key === 'token' ? undefined : value)
const written = (name: string, slice: unknown) =>
  `${JSON.stringify(name)}:${JSON.stringify(slice, name === 'auth' ? dropToken : undefined)}`
const record = (slices: string[]) => `{${slices.join()}}`

/** What older layouts leave behind once everything stands in the newest: session tokens in the clear, and dead entries. */
async function tidyOlderLayouts() {
  const keys = await keyValueStore.keys()
  const dead = keys.filter(key => key.startsWith(OLDEST))
  if (dead.length) await keyValueStore.remove(dead)
  const saved = keys.includes(KEY) && parse(await keyValueStore.read(KEY))
  if (saved) await keyValueStore.write(KEY, record(Object.entries(saved).map(entry => written(...entry))))
}

/** Saves the persisted slices whenever one has changed; only the changed ones are written out anew. */
function keepSaving(store: Store<RootState>) {
  const saved = new Map<SliceName, { slice: unknown; text: string }>()
  const tokens = new Map<Role['name'], string | null>()
  let saving = false
  let tidied = false

  const changed = () => {
    const state = store.getState()
    return persistedSlices.filter(name => saved.get(name)?.slice !== state[name])
  }
  async function save() {
    const state = store.getState()
    for (const { name } of Object.values(roles)) {
      const user = state.auth[name]
      const token = user ? user.token : null
      if (tokens.get(name) !== token) await secretStore.write(tokenKey(name), token)
      tokens.set(name, token)
    }
    for (const name of changed()) saved.set(name, { slice: state[name], text: written(name, state[name]) })
    await fileStore.write(KEY, record([...saved.values()].map(({ text }) => text)))
    if (!tidied) await tidyOlderLayouts().catch(console.log)
    tidied = true
  }
  store.subscribe(async () => {
    if (saving) return
    saving = true
    try {
      while (changed().length) await save()
    } catch (failure) {
      saved.clear() // the next change writes everything again
      console.log('The state could not be saved', failure)
    }
    saving = false
  })
}

type Reducer<State> = (state: State | undefined, action: UnknownAction) => State
type Restore = { type: typeof RESTORE; slices: Saved }
const isRestore = (action: UnknownAction): action is Restore => action.type === RESTORE

/** Takes over what was read back; a slice that could not be read keeps its first value. */
export const restorable =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !isRestore(action)) return reducer(state, action)
    const known = Object.entries(action.slices).filter(
      ([name, slice]) => name in state && typeof slice === 'object' && slice,
    )
    return {
      ...state,
      ...Object.fromEntries(
        known.map(([name, slice]) => [name, { ...state[name as SliceName], ...(slice as object) }]),
      ),
    }
  }

/** Reads the last run's state back, then saves every change. What can't be read is never written over. */
export async function restore(store: Store<RootState>) {
  try {
    const slices = await withTokens(await read())
    store.dispatch({ type: RESTORE, slices } satisfies Restore)
  } catch (failure) {
    console.log('The saved state could not be read', failure)
    return
  }
  keepSaving(store)
}
