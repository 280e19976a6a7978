import { AppState } from 'react-native'

export const foreground = {
  /** What is drawn now is seen only by who comes back. From iOS' control centre or a question of its own, that is soon. */
  isLeft: () => AppState.currentState === 'background' || AppState.currentState === 'inactive',

  /** For what the system shows: Android drops it in the background without a word, so it waits for the return. */
  whenThere(show: () => void) {
    if (AppState.currentState !== 'background') return show()
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      show()
    })
  },
}
