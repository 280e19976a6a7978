import type { Context, ReactNode } from 'react'

type Place = (content: ReactNode) => ReactNode

let carriers: ((place: Place) => Place)[] = []

/** Marks a context that is provided below the root, so that it reaches a modal that iOS draws in another's window. */
export function carried<Value>(Carried: Context<Value>) {
  carriers = [
    ...carriers,
    place => content => (
      <Carried.Consumer>{value => place(<Carried value={value}>{content}</Carried>)}</Carried.Consumer>
    ),
  ]
  return Carried
}

/** Gives `place` its content inside the marked contexts, with the values that they have where the result is drawn. */
export const withCarriedContexts = (place: Place) => carriers.reduce((inner, carrier) => carrier(inner), place)
