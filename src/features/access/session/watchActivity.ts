import { AppState } from 'react-native'
import { signsOfLife } from '@/platform/signsOfLife'
import { steadyClock } from '@/platform/steadyClock'

type Options = {
  /** Milliseconds without a touch after which the session ends. */
  sessionTimeout: number
  /**
   * Tells the bank that the customer is there: every half time-out, if they have touched the screen since the last time.
   * When that fails, it is called again soon, for the bank counts a time-out of its own.
   */
  onActivity: () => Promise<unknown>
  /** Called when the customer has come back in time, and sees the screens again. */
  onReturn: () => void
  /** Called once; the watch has stopped by then. */
  onInactivity: () => void
}

/** Timers sleep while the application does, so whatever wakes the watch asks the clock first. */
export function watchActivity({ sessionTimeout, onActivity, onReturn, onInactivity }: Options) {
  let state: 'idle' | 'active' | 'stopped' = 'idle'
  let deadline = 0
  let timer: ReturnType<typeof setTimeout> | undefined
  let nextTry: ReturnType<typeof setTimeout> | undefined

  function expireIn(delay: number) {
    deadline = steadyClock.now() + delay
    clearTimeout(timer)
    timer = setTimeout(expire, delay)
  }

  function expire() {
    stop()
    onInactivity()
  }

  const inTime = (step: () => void) => () => {
    if (state === 'stopped') return
    if (steadyClock.now() < deadline) step()
    else expire()
  }

  // Only the first touch after a heartbeat gives more time.
  function touch() {
    if (state === 'idle') expireIn(sessionTimeout)
    state = 'active'
  }

  function beat() {
    if (state !== 'active') return
    state = 'idle'
    tellBank()
  }

  function tellBank() {
    clearTimeout(nextTry)
    onActivity().catch(() => {
      clearTimeout(nextTry)
      if (state !== 'stopped') nextTry = setTimeout(inTime(tellBank), sessionTimeout / 20)
    })
  }

  function catchUp() {
    expireIn(deadline - steadyClock.now())
    if (AppState.currentState === 'active') onReturn()
  }

  function stop() {
    state = 'stopped'
    clearTimeout(timer)
    clearTimeout(nextTry)
    clearInterval(heartbeat)
    wakeUps.remove()
    ignoreTouches()
  }

  const heartbeat = setInterval(inTime(beat), sessionTimeout / 2)
  const wakeUps = AppState.addEventListener('change', inTime(catchUp))
  const ignoreTouches = signsOfLife.subscribe(inTime(touch))
  expireIn(sessionTimeout)

  return stop
}
