import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location'
import type { Coordinate } from './mapTypes'

type Listeners = {
  onPosition(position: Coordinate): void
  /** `isRefused`: the customer, or the phone's settings, don't let the application know where the device is. */
  onError(problem: { isRefused: boolean }): void
}

/** In milliseconds: how old a remembered position may be, and how long the first one may take. */
type Limits = { maximumAge: number; timeout: number }

export type Position = {
  /** Asks for the permission, then reports where the device is and each move. Gives the way to stop. */
  follow(listeners: Listeners, limits: Limits): () => void
}

export const position: Position = {
  follow({ onPosition, onError }, { maximumAge, timeout }) {
    const accuracy = Accuracy.High
    let isStopped = false
    let deadline: ReturnType<typeof setTimeout> | undefined

    function report({ coords }: LocationObject) {
      clearTimeout(deadline)
      onPosition(coords)
    }
    const fail = () => onError({ isRefused: false })

    async function start() {
      const { granted } = await requestForegroundPermissionsAsync()
      if (isStopped) return
      if (!granted) return onError({ isRefused: true })
      deadline = setTimeout(fail, timeout)
      getLastKnownPositionAsync({ maxAge: maximumAge })
        .then(recent => recent ?? getCurrentPositionAsync({ accuracy }))
        .then(report, fail)
      return watchPositionAsync({ accuracy, distanceInterval: 1 }, report, fail)
    }

    const watch = start().catch(fail)
    return () => {
      isStopped = true
      clearTimeout(deadline)
      watch.then(subscription => subscription?.remove())
    }
  },
}
