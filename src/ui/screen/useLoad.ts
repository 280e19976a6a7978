import { useEffect, useRef, useState } from 'react'
import { useIsFocused } from '@/navigation/hooks'
import { alertFailure } from '@/reducers/alertFailure'
import { useAppDispatch } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'

export type Load = {
  /** Of the latest try. */
  status: 'waiting' | 'loaded' | 'failed'
  /** A try for the present key has succeeded, or `isHeld` says so. */
  hasLoaded: boolean
  /** Ends with the request, and never rejects. */
  reload: () => Promise<void>
}

/**
 * Runs `request` each time the screen comes into view, and when `key`, which says what is asked for, changes.
 * A failure after a success is told in an alert, since what is on show is then out of date.
 * `isHeld` is for data that another screen may have loaded already, or that an order makes the store forget.
 */
export function useLoad(request: () => Promise<unknown> | undefined, key?: string, isHeld?: boolean): Load {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const fresh = { key, status: 'waiting', hasLoaded: false } as const
  const [state, setState] = useState<Omit<Load, 'reload'> & { key?: string }>(fresh)
  if (state.key !== key) setState(fresh)
  const hasLoaded = isHeld ?? state.hasLoaded
  const tries = useRef(0)
  const isShown = useRef(false)

  const reload = useSteadyCallback(async () => {
    const own = ++tries.current
    const report = (change: Partial<Load>) =>
      own === tries.current && setState(now => (now.key === key ? { ...now, ...change } : now))
    report({ status: 'waiting' })
    try {
      await request()
      report({ status: 'loaded', hasLoaded: true })
    } catch (failure) {
      report({ status: 'failed' })
      if (hasLoaded && own === tries.current && isShown.current) dispatch(alertFailure(failure))
    }
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key asks for another load
  useEffect(() => {
    if (!isFocused) return
    isShown.current = true
    reload()
    return () => {
      isShown.current = false
    }
  }, [isFocused, key, reload])

  return { status: state.status, hasLoaded, reload }
}

/** For a step of a wizard, or a page that stays as it is: once it has loaded, only another key asks for more. */
export function useLoadOnce(request: () => Promise<unknown> | undefined, key?: string): Load {
  const load: Load = useLoad(() => (load.hasLoaded ? undefined : request()), key)
  return load
}

/** What to draw. Only a load that has succeeded can say that there is nothing. */
export function outcomeOf({ status, hasLoaded }: Load, isEmpty: boolean) {
  if (hasLoaded && !isEmpty) return 'data'
  return status === 'loaded' ? 'empty' : status
}
