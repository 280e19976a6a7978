import { AppState, type AppStateStatus } from 'react-native'

/** Has the application left, or come back to. */
export function become(currentState: AppStateStatus) {
  Object.assign(AppState, { currentState })
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(currentState)
}
