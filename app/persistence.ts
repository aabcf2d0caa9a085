import { AppState } from 'react-native'
import type { Store } from 'redux'
import type { SessionMember } from '@/api/records'
import { roles, type Role } from '@/state/roles'
import type { Auth } from '@/state/session/auth'
import { persistedSlices, slices, type RootState, type SliceName } from '@/state/slices'
import { setLanguage } from '@/state/slices/local'
import { fileStore, keyValueStore, secretStore } from './platform/storage'
import { takeOver, type Saved } from './restorable'

const KEY = 'root'
/** Entries of the oldest layout, one for each slice. */
const OLDEST = 'persist:'
/** The oldest layout held two slices more than are saved now. */
const oldestSlices = new Set<string>([...persistedSlices, 'getListChat', 'getNumberNotificationUnread'])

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
    if (!user) continue
    // Older layouts have the id as the server sent it, perhaps a number.
    const id = String(user.id)
    const token = user.token || (await readToken(role, user))
    if (token) Object.assign(auth, { [role.name]: { ...user, token }, [role.memberId]: id })
    else {
      gone.push(role)
      Object.assign(auth, { [role.name]: '', [role.memberId]: '', [role.lostId]: id })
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

/** How a request goes is no news for the next run: an answer that repeats the last one is not written again. */
const isProgress = (field: string) => field === 'loading' || field === 'cause'
const isSaved = (slice: object, saved: object = {}) =>
  slice === saved ||
  Object.entries(slice).every(([field, value]) => isProgress(field) || Reflect.get(saved, field) === value)

/** Saves the persisted slices whenever one has changed; only the changed ones are written out anew. */
function keepSaving(store: Store<RootState>) {
  const saved = new Map<SliceName, { slice: object; text: string }>()
  const tokens = new Map<Role['name'], string | null>()
  let saving = false
  let tidied = false
  /** The phone, which may be full, hasn't taken the last record. */
  let isBehind = false

  const changed = () => {
    const state = store.getState()
    return persistedSlices.filter(name => !isSaved(state[name], saved.get(name)?.slice))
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
    isBehind = true
    await fileStore.write(KEY, record([...saved.values()].map(({ text }) => text)))
    isBehind = false
    if (!tidied) await tidyOlderLayouts().catch(console.log)
    tidied = true
  }
  const isLeft = () => AppState.currentState !== 'active'
  const isDue = () =>
    (isBehind && isLeft()) || changed().some(name => slices[name].persisted !== 'atLeisure' || isLeft())
  const keepUp = async () => {
    if (saving) return
    saving = true
    try {
      while (isDue()) await save()
    } catch (failure) {
      console.log('The state could not be saved', failure)
    }
    saving = false
  }
  store.subscribe(keepUp)
  AppState.addEventListener('change', keepUp)
}

/** Reads the last run's state back, then saves every change. What can't be read is never written over. */
export async function restore(store: Store<RootState>) {
  try {
    store.dispatch(takeOver(await withTokens(await read())))
  } catch (failure) {
    console.log('The saved state could not be read', failure)
    return
  }
  // Before anything is drawn. An older app has kept the code as the server writes it, perhaps in capitals.
  store.dispatch(setLanguage(store.getState().i18n.lang.toLowerCase()))
  keepSaving(store)
}
