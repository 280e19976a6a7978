import { useState } from 'react'

/**
 * One of the ids on offer: the customer's own choice for as long as it is among them, else `preferred`, else the first.
 * With nothing on offer there is no choice.
 */
export function useChoice<Id>(offered: readonly Id[], preferred?: Id) {
  const [own, choose] = useState<Id>()
  const chosen = [own, preferred].find(id => id !== undefined && offered.includes(id)) ?? offered[0]
  const chooseId: (id: Id) => void = choose
  return [chosen, chooseId] as const
}
