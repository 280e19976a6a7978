import { createContext, type ReactNode, type RefObject, use, useEffect, useState, useSyncExternalStore } from 'react'
import type { TextInputInstance, TextInputProps } from 'react-native'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { carried } from '@/utils/carriedContexts'
import { usePressFilter } from '@/utils/presses'

const FOLLOWS = 4

// A field that appears later may stand before the others. Jest's inputs know no position, and keep their order.
const byPosition = (a: TextInputInstance, b: TextInputInstance) =>
  a.compareDocumentPosition ? (a.compareDocumentPosition(b) & FOLLOWS ? -1 : 1) : 0

function createFieldOrder(submit: () => void) {
  let inputs: TextInputInstance[] = []
  const listeners = new Set<() => void>()

  function set(next: TextInputInstance[]) {
    inputs = next
    for (const listener of listeners) listener()
  }

  return {
    submit,
    join(input: TextInputInstance) {
      set([...inputs, input].sort(byPosition))
      return () => set(inputs.filter(other => other !== input))
    },
    after: (input: TextInputInstance | null) => (input ? inputs[inputs.indexOf(input) + 1] : undefined),
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
}

const FieldOrder = carried(createContext<ReturnType<typeof createFieldOrder> | undefined>(undefined))

/** Enter leads from each text field below to the next one. It calls `onSubmit` only in a field that asks for it. */
export function EnterKey({ onSubmit, children }: { onSubmit?: () => void; children: ReactNode }) {
  const isMeant = usePressFilter()
  const submit = useSteadyCallback(() => {
    if (isMeant()) onSubmit?.()
  })
  const [order] = useState(() => createFieldOrder(submit))
  return <FieldOrder value={order}>{children}</FieldOrder>
}

const neverChanges = () => () => {}

export const useEnterSubmit = () => use(FieldOrder)?.submit

export function useEnterKey(
  input: RefObject<TextInputInstance | null>,
  editable: boolean,
  submits = false,
): TextInputProps {
  const order = use(FieldOrder)
  const next = useSyncExternalStore(order?.subscribe ?? neverChanges, () => order?.after(input.current))

  useEffect(() => (editable && input.current ? order?.join(input.current) : undefined), [order, input, editable])

  if (!editable) return {}
  if (order && submits) return { returnKeyType: 'done', onSubmitEditing: order.submit }
  // An iPhone's keypad has a key to close it only where the return key has a type.
  return next
    ? { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => next.focus() }
    : { returnKeyType: 'done' }
}
