import { type ComponentType, useLayoutEffect, useState, useSyncExternalStore } from 'react'

type Options<Props> = {
  /** Drawn while the code is on its way, in place of nothing. */
  Loading?: ComponentType<Props>
  /** Drawn when the code didn't come. Without it the failure goes to the nearest error boundary. */
  Failed?: ComponentType<Props>
}

const RETRY_PAUSE = 500

/**
 * A component whose code loads when it is first drawn, or ahead of that with `preload`. It never suspends, because
 * React then holds a screen back for 300 ms however soon it is there. A download that fails is tried once more, and
 * anew at the next showing.
 */
export function lazy<Props extends object>(
  importModule: () => Promise<{ default: ComponentType<Props> }>,
  { Loading, Failed }: NoInfer<Options<Props>> = {},
) {
  let loaded: ComponentType<Props> | undefined
  const listeners = new Set<() => void>()

  function subscribe(listener: () => void) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  }

  async function load() {
    if (loaded) return
    const module = await importModule()
    loaded = module.default
    for (const listener of listeners) listener()
  }

  function Lazy(props: Props) {
    // Unlike a state, a store is drawn before the next frame: a phone, which has all the code, shows no empty one.
    const Loaded = useSyncExternalStore(subscribe, () => loaded)
    const [failure, setFailure] = useState<{ error: unknown }>()

    useLayoutEffect(() => {
      load()
        .catch(() => new Promise(resume => setTimeout(resume, RETRY_PAUSE)).then(load))
        .catch(error => setFailure({ error }))
    }, [])

    if (Loaded) return <Loaded {...props} />
    if (!failure) return Loading && <Loading {...props} />
    if (Failed) return <Failed {...props} />
    throw failure.error
  }

  // Nobody waits for it yet: a failure is met again, and told, when the component is drawn.
  return Object.assign(Lazy, { preload: () => void load().catch(() => {}) })
}
