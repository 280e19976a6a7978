import { act } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { renderInApp } from './renderInApp'

type Draw<State> = (state: State, setState: (state: State) => void) => ReactNode

function Host<State>({ first, draw }: { first: State; draw: Draw<State> }) {
  return draw(...useState(first))
}

/** Plays the screen around a controlled widget. The function that it gives changes the state from outside. */
export async function renderWithState<State>(first: State, draw: Draw<State>) {
  let set: (state: State) => void
  await renderInApp(
    <Host
      first={first}
      draw={(state, setState) => {
        set = setState
        return draw(state, setState)
      }}
    />,
  )
  return (state: State) => act(async () => set(state))
}
