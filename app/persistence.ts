import type { Store, UnknownAction } from 'redux'
import type { SessionMember } from '@/api/records'
import { roles, type Role } from '@/state/roles'
import { withoutMember } from '@/state/rootReducer'
import type { Auth } from '@/state/session/auth'
import { hideLoading } from '@/state/slice'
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

/** What can't be read may hold somebody's name and phone, so it stays only till the next member leaves. */
const ASIDE = `${KEY}.unreadable`
const setAside = async (text: string) =>
  fileStore.write(ASIDE, [await fileStore.read(ASIDE), text].filter(Boolean).join('\n'))
const dropWhatIsAside = async () => (await fileStore.read(ASIDE)) && fileStore.write(ASIDE, '')

/** Finds the newest layout on the phone: the file store, the key-value store's one entry, or its entries by slice. */
async function read(): Promise<Saved> {
  if (!(await fileStore.exists())) return parse(await keyValueStore.read(KEY)) ?? readOldest()
  const text = await fileStore.read(KEY)
  const saved = parse(text)
  if (text && !saved) await setAside(text)
  return saved ?? {}
}

/** The session tokens live in the phone's protected storage and nowhere else. */
const tokenKey = (role: Role['name']) => `${role}.token`

/** With it stands whose it is: where the phone was full, the saved record may be of the member before. */
const withOwner = ({ token, id }: SessionMember) => `${token} ${id}`

async function readToken({ name }: Role, { id }: SessionMember) {
  try {
    const text = await secretStore.read(tokenKey(name))
    // The oldest ones stand alone.
    const [token, owner = String(id)] = text?.split(' ') ?? []
    return owner === String(id) && token
  } catch (failure) {
    console.log('A session token could not be read', failure)
  }
}

/** Gives the users their tokens back. One without a token is signed out: a browser forgets it with its tab. */
async function withTokens(saved: Saved) {
  const auth: Partial<Auth> = { ...saved.auth }
  const gone: Role[] = []
  for (const role of Object.values(roles)) {
    const user = auth[role.name]
    if (!user || user.token) continue
    const token = await readToken(role, user)
    if (token) auth[role.name] = { ...user, token }
    else {
      gone.push(role)
      Object.assign(auth, { [role.name]: '', [role.memberId]: '' })
    }
  }
  return { slices: saved.auth ? { ...saved, auth } : saved, gone }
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
  async function saveToken(role: Role['name'], user: Auth[Role['name']]) {
    const token = user && user.token ? withOwner(user) : null
    const before = tokens.get(role)
    if (before === token) return
    try {
      await secretStore.write(tokenKey(role), token)
      tokens.set(role, token)
    } catch (failure) {
      console.log('A session token could not be saved', failure)
    }
    if (before && !token) await dropWhatIsAside()
  }
  async function save() {
    const state = store.getState()
    for (const { name } of Object.values(roles)) await saveToken(name, state.auth[name])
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
type Restore = { type: typeof RESTORE; slices: Saved; gone: Role[] }
const isRestore = (action: UnknownAction): action is Restore => action.type === RESTORE

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Whether a stored value is of the kind that the app starts with, so that screens can draw it. An empty text also stands
 * for a record that is still to come, and nothing at all for a list.
 */
function fits(stored: unknown, start: unknown): boolean {
  if (stored === undefined || stored === start) return true
  if (Array.isArray(start) || start === null)
    return Array.isArray(stored) && stored.every(row => typeof row === 'object' && row !== null)
  if (start === '') return typeof stored === 'string' || (typeof stored === 'object' && stored !== null)
  if (isRecord(start)) return isRecord(stored) && Object.keys(start).every(key => fits(stored[key], start[key]))
  return typeof stored === typeof start
}

/** Takes over what was read back; a slice that could not be read, or has another shape by now, keeps its first value. */
export const restorable =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !isRestore(action)) return reducer(state, action)
    const known = Object.entries(action.slices).filter(
      ([name, slice]) => name in state && isRecord(slice) && fits(slice, state[name as SliceName]),
    )
    const restored = {
      ...state,
      ...Object.fromEntries(
        known.map(([name, slice]) => [name, { ...state[name as SliceName], ...(slice as object) }]),
      ),
    }
    // What was under way has ended with the last run.
    const still = reducer(restored, hideLoading())
    return action.gone.reduce((left, role) => withoutMember(left, role, 'lostSession'), still)
  }

/** Reads the last run's state back, then saves every change. What can't be read is never written over. */
export async function restore(store: Store<RootState>) {
  try {
    store.dispatch({ type: RESTORE, ...(await withTokens(await read())) } satisfies Restore)
  } catch (failure) {
    console.log('The saved state could not be read', failure)
    return
  }
  keepSaving(store)
}
