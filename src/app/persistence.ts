import { createAction, type Reducer, type Store } from '@reduxjs/toolkit'
import { debugLog } from '@/platform/debugLog'
import { NoAnswer } from '@/platform/inTime'
import type { KeyValueStorage } from '@/platform/keyValueStorage'
import { removeProfile } from '@/reducers/profiles/actions'
import { profilesReducer } from '@/reducers/profiles/reducer'
import { findProfile } from '@/reducers/profiles/selectors'
import type { Profiles } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'

type Persisted = Pick<RootState, 'profiles' | 'system'>

/** By version: the step that brings the stored state of the version before up to it. */
export type Migrations = Record<number, (state: Persisted) => Persisted>

type Persistor = {
  /** Settles when the stored state is in the store, or is known to be absent. It never rejects. */
  restored: Promise<void>
}

const KEY = 'root'

const rehydrate = createAction<Persisted>('persist/REHYDRATE')

export const createPersistedReducer =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) =>
    reducer(state && rehydrate.match(action) ? { ...state, ...action.payload } : state, action)

/** Android can't read an item above 2 MB, and encrypted it is a third longer than its text. */
const PHOTO_ROOM = 1_000_000

/** The smallest first. One that finds no room comes again with the customer's next greeting. */
function withPhotosThatFit(entities: Profiles['entities']): Profiles['entities'] {
  let room = PHOTO_ROOM
  const bySize = Object.values(entities).sort((one, other) => one.image.length - other.image.length)
  const kept = bySize.map(profile => {
    room -= profile.image.length
    return room < 0 ? { ...profile, image: '' } : profile
  })
  return Object.fromEntries(kept.map(profile => [profile.userId, profile]))
}

/** Leaves out what belongs to a session: a process that is killed has no logout to do that. */
function persistedPart({ profiles, system, session }: RootState): Persisted {
  const { isGuest } = findProfile(profiles, session.user) ?? {}
  const saved = isGuest ? profilesReducer(profiles, removeProfile(session.user)) : profiles
  const entities = withPhotosThatFit(saved.entities)
  return { profiles: { ...saved, entities, details: {}, status: {}, showSetupPrompt: false }, system }
}

/** Restores `profiles` and `system`, and from then on writes them whenever they change. */
export function createPersistor(store: Store<RootState>, storage: KeyValueStorage, migrations: Migrations): Persistor {
  // Whole numbers as keys come in ascending order.
  const steps = Object.entries(migrations).map(([version, migrate]) => ({ version: Number(version), migrate }))
  const version = steps.at(-1)?.version ?? 0
  let readFailed = false
  /** What the storage holds. */
  let storedText: string | null = null

  async function readState() {
    storedText = await storage.getItem(KEY)
    if (storedText === null) return undefined
    const stored: { version: number; state: Persisted } = JSON.parse(storedText)
    const due = steps.filter(step => step.version > stored.version)
    if (due.length > 0) debugLog(`Migrating the stored state from version ${stored.version} to ${version}`)
    return due.reduce((state, step) => step.migrate(state), stored.state)
  }

  async function restore() {
    const state = await readState()
    if (state) store.dispatch(rehydrate(state))
  }

  /** Only customers are worth more than new ones. A failure may pass: only what fails again counts as lost. */
  const areOthersStillThere = () =>
    readState()
      .then(state => Boolean(state?.profiles.items.length))
      .catch(error => error instanceof NoAnswer)

  function keepWriting() {
    let written = store.getState()
    let writes = Promise.resolve()

    async function write() {
      const state = store.getState()
      if (state.profiles === written.profiles && state.system === written.system) return
      written = state
      const part = persistedPart(state)
      // The next start may read it. Until somebody is saved, nothing here is worth more than what the storage holds.
      if (readFailed && (part.profiles.items.length === 0 || (await areOthersStillThere()))) return
      readFailed = false
      const text = JSON.stringify({ version, state: part })
      // Every start sets the configuration anew, and every session changes what isn't stored.
      if (text === storedText) return
      await storage.setItem(KEY, text)
      storedText = text
    }

    store.subscribe(() => {
      const { profiles, system } = store.getState()
      if (profiles === written.profiles && system === written.system) return
      // One at a time, so that an older state can't land after a newer one.
      writes = writes.then(write).catch(error => debugLog('The state could not be stored', error))
    })
  }

  const restored = restore().then(keepWriting, error => {
    debugLog('The stored state could not be read: starting empty', error)
    // A storage that is only slow still holds its customers: the next start may hear of them.
    if (error instanceof NoAnswer) return
    readFailed = true
    keepWriting()
  })
  return { restored }
}
