import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import FormErrorMessage from './FormErrorMessage'
import { reportUnexpected } from './reportUnexpected'

/** Each member takes the number of a box, counted from 0. `CodeBox` does the wiring. */
export type Boxes = {
  setInputRef: (index: number) => (input: TextInputInstance | null) => void
  handleKeyPress: (index: number) => (event: { nativeEvent: { key: string }; preventDefault?: () => void }) => void
  handleChange: (index: number) => (text: string) => void
  handleFocus: (index: number) => () => void
  /** For an item that draws several boxes. Nothing where the next character replaces the one that the box holds. */
  valueAt: (index: number) => string
  isFilled: (index: number) => boolean
  title?: string
}

export type InputGroupProps<Item> = {
  /** Says which secret is asked for. Whoever hears the screen is led straight to the first box, which says it too. */
  title?: string
  data: readonly Item[]
  renderItem: (box: Boxes & { item: Item; value: string }, index: number) => ReactNode
  /** While a promise that this returns is open the boxes take no input; its rejection empties them. */
  onSubmit: (characters: string[]) => unknown
  submitOnFill?: boolean
  /** A code from outside, spread over the boxes whenever it changes. */
  values?: string
  /** A new message empties the boxes. */
  errorMessage?: string
  resetErrors?: () => void
  hasErrorDetails?: boolean
  onErrorPress?: () => void
}

/** One-character boxes that pass the focus on and hand over their characters when all are filled. */
export default function InputGroup<Item>({
  title,
  data,
  renderItem,
  onSubmit,
  submitOnFill = true,
  values,
  errorMessage,
  resetErrors,
  hasErrorDetails,
  onErrorPress,
}: InputGroupProps<Item>) {
  const [inputs] = useState(() => new Map<number, TextInputInstance>())
  const [shown, setShown] = useState<string[]>([])
  // Fast fingers bring the next key before the last one is drawn.
  const held = useRef(shown)
  const submitting = useRef(false)
  // They also bring it before the focus has moved on: then it comes to this box again, and is meant for the next.
  const leaving = useRef<number>(undefined)
  // The box that was entered last, until something is typed. It shows no text of its own: a character typed over the same
  // one would change nothing, and nobody would be told of it.
  const [entered, setEntered] = useState<number>()

  function hold(characters: string[]) {
    held.current = characters
    setShown(characters)
  }

  const startOver = useSteadyCallback(() => {
    hold([])
    inputs.get(0)?.focus()
  })

  async function submit(characters: string[]) {
    submitting.current = true
    try {
      await onSubmit(characters)
    } catch (failure) {
      reportUnexpected(failure)
      startOver()
    } finally {
      submitting.current = false
    }
  }

  /** Writes `text` from box `start` on, over `base`. What lies past the last box is dropped. */
  function write(text: string, start: number, base: string[]) {
    const written = text ? [...text] : ['']
    const characters = Array.from({ length: inputs.size }, (_, index) => written[index - start] ?? base[index] ?? '')
    if (characters.every((character, index) => character === (held.current[index] ?? ''))) return
    hold(characters)
    if (submitOnFill && characters.every(Boolean)) submit(characters)
  }

  /** What is typed or pasted into a filled box may come with the old character before or after it. */
  function withoutOld(text: string, index: number) {
    const old = held.current[index]
    if (!old || leaving.current === index) return text
    // Any other length is a paste that has replaced the character.
    if (text.length !== 2 && text.length !== inputs.size + 1) return text
    if (!text.startsWith(old) && !text.endsWith(old)) return text
    const isSurplus = text.length === 2 && index === inputs.size - 1 && held.current.every(Boolean)
    if (isSurplus) return old
    return text.startsWith(old) ? text.slice(1) : text.slice(0, -1)
  }

  const fillFromOutside = useSteadyCallback((code: string) => {
    if (submitting.current) return
    setEntered(undefined)
    write(code, 0, [])
  })

  useEffect(() => {
    if (errorMessage) startOver()
  }, [errorMessage, startOver])

  useEffect(() => {
    if (values) fillFromOutside(values)
  }, [values, fillFromOutside])

  const boxes: Boxes = {
    title,
    valueAt: index => (index === entered ? '' : (shown[index] ?? '')),
    isFilled: index => Boolean(shown[index]),
    setInputRef: index => input => {
      if (input) inputs.set(index, input)
      else inputs.delete(index)
    },
    handleKeyPress: index => event => {
      if (event.nativeEvent.key !== 'Backspace') return
      if (held.current[index]) {
        if (index === entered) write('', index, held.current)
      } else if (index > 0) {
        // A browser would go on to delete in the box that has just got the focus.
        event.preventDefault?.()
        inputs.get(index - 1)?.focus()
      }
    },
    handleFocus: index => () => {
      if (leaving.current === index) leaving.current = undefined
      setEntered(index)
    },
    handleChange: index => typed => {
      if (submitting.current) return
      // Before the focus moves on, of which a browser tells at once.
      setEntered(undefined)
      const text = withoutOld(typed, index)
      // A whole code fills the row, whichever box has received it.
      const start = text.length >= inputs.size ? 0 : index
      leaving.current = index < inputs.size - 1 ? index : undefined
      if (text) {
        inputs.get(Math.min(start + text.length, inputs.size - 1))?.focus()
        if (errorMessage) resetErrors?.()
      }
      write(text, start, held.current)
    },
  }

  return (
    <>
      {data.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a box is nothing but its place in the row
        <Fragment key={index}>{renderItem({ ...boxes, item, value: boxes.valueAt(index) }, index)}</Fragment>
      ))}
      <FormErrorMessage
        errorMessage={errorMessage}
        hasLink={hasErrorDetails}
        onErrorPress={onErrorPress}
        style={styles.error}
      />
    </>
  )
}

const styles = StyleSheet.create({ error: { width: '100%', alignItems: 'center' } })
