import { createContext, use } from 'react'
import type { EditPinBody } from '@/api/records/users'

type Memory = [pins: EditPinBody, remember: (pins: EditPinBody) => void]

/** The wizard's own memory, which ends with it. Route parameters would put the PINs into the store. */
export const TypedPins = createContext<Memory | undefined>(undefined)

export function useTypedPins() {
  const memory = use(TypedPins)
  if (!memory) throw new Error('The PINs are only at hand inside their wizard')
  return memory
}
