import { useEffect, useRef, useState } from 'react'
import { isBankRefusal } from '@/api/apiError'
import { useIsFocused } from '@/navigation/hooks'
import { alertFailure } from '@/reducers/alertFailure'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'

export type Load = {
  /** Of the latest try. */
  status: 'waiting' | 'loaded' | 'failed'
  /** It failed because the bank said no. */
  isRefused?: boolean
  /** The customer has no right to it: the bank's refusal is told as that, since a new try would fail, too. */
  isBarred?: boolean
  /** A try for the present key has succeeded, or `isInStore` says so. */
  hasLoaded: boolean
  /** An order may have changed what has loaded. It must not be read before it has loaded again. */
  isOutOfDate?: boolean
  /** Ends with the request, and never rejects. */
  reload: () => Promise<void>
}

/** Once something has loaded, `bankChanges` tells how many orders had changed it by then. */
type State = Pick<Load, 'status' | 'isRefused' | 'hasLoaded'> & { key?: string; bankChanges?: number }

/**
 * Runs `request` each time the screen comes into view, when `key` changes, such as the account that is asked about, and
 * after an order: a payment lowers the balance on show. If a later load fails, an alert says so, for what is on show is
 * then out of date.
 * `isInStore` is for data that other screens load or empty too: a card's details, which an order makes the store forget.
 */
export function useLoad(request: () => Promise<unknown> | undefined, key?: string, isInStore?: boolean): Load {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const bankChanges = useAppSelector(state => state.bankChanges)
  const fresh = { key, status: 'waiting', hasLoaded: false } as const
  const [state, setState] = useState<State>(fresh)
  if (state.key !== key) setState(fresh)
  const hasLoaded = isInStore ?? state.hasLoaded
  const isOutOfDate = !isInStore && state.bankChanges !== undefined && state.bankChanges !== bankChanges
  const tries = useRef(0)
  const isShown = useRef(false)
  const seenChanges = useRef(bankChanges)

  const reload = useSteadyCallback(async () => {
    const own = ++tries.current
    const report = (change: Partial<State>) =>
      own === tries.current && setState(now => (now.key === key ? { ...now, ...change } : now))
    report({ status: 'waiting' })
    try {
      await request()
      report({ status: 'loaded', hasLoaded: true, bankChanges })
    } catch (failure) {
      report({ status: 'failed', isRefused: isBankRefusal(failure) })
      if (hasLoaded && !isOutOfDate && own === tries.current && isShown.current) dispatch(alertFailure(failure))
    }
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key or count asks for another load
  useEffect(() => {
    if (!isFocused) return
    isShown.current = true
    // An order's outcome comes in a moment before the screen that sent it gives way to the status, and then needs nothing.
    const delay = seenChanges.current === bankChanges ? undefined : setTimeout(reload)
    if (!delay) reload()
    seenChanges.current = bankChanges
    return () => {
      clearTimeout(delay)
      isShown.current = false
    }
  }, [isFocused, key, bankChanges, reload])

  return { status: state.status, isRefused: state.isRefused, hasLoaded, isOutOfDate, reload }
}

/**
 * For a step of a wizard, or a page that stays as it is: once it has loaded, only another key or an order asks for more,
 * or another screen that has emptied what was loaded, which `isStillThere` denies.
 */
export function useLoadOnce(request: () => Promise<unknown> | undefined, key?: string, isStillThere = true): Load {
  const load: Load = useLoad(() => (load.hasLoaded && !load.isOutOfDate && isStillThere ? undefined : request()), key)
  return load
}

/** What to draw. Only a load that has succeeded can say that there is nothing. */
export function outcomeOf({ status, hasLoaded, isOutOfDate }: Load, isEmpty: boolean) {
  if (isOutOfDate) return status === 'failed' ? status : 'waiting'
  if (hasLoaded && !isEmpty) return 'data'
  return status === 'loaded' ? 'empty' : status
}
