import { type Context, type ReactNode, useState } from 'react'

type Place = (content: ReactNode) => ReactNode

let carriers: ((place: Place) => Place)[] = []

/** Marks a context that is provided below the root, so that it reaches a modal, which a phone draws above the screens. */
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
export function useCarriedContexts() {
  // Those of the start, or a context that loads later would build the content anew.
  const [known] = useState(carriers)
  return (content: ReactNode, place: Place) => known.reduce((inner, carrier) => carrier(inner), place)(content)
}
