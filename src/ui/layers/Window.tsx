import { Component, type ReactNode, type RefObject, useId, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, TextInput, type TextInputInstance, View } from 'react-native'
import { screenKeyboard } from '@/platform/screenKeyboard'
import { signsOfLife } from '@/platform/signsOfLife'
import { InReadingLayer, useReadingLayer } from '@/ui/base/readingLayers'
import { useCarriedContexts } from '@/utils/carriedContexts'
import { busy } from './busy'
import { createLayers } from './createLayers'

type ContentProps = { children: ReactNode }

export type WindowProps = ContentProps & {
  /** It is on its way out. */
  leaving: boolean
  label?: string
  onRequestClose: () => void
}

const windows = createLayers<WindowProps>()

/**
 * Draws the open windows above the screens, all in the application's own view. A window of the system's stays for good on
 * iOS when it closes under a sheet, and on Android opens no keyboard for the field that has the focus from the start.
 */
export function FrontLayer({ children }: ContentProps) {
  const refuge = useRef<TextInputInstance>(null)
  const open = windows.useAll()
  const front = open.findLastIndex(({ layer }) => !layer.leaving)

  // Only the front is in reach of a screen reader and of a keyboard's Tab key, which goes through the whole view.
  const reach = (isFront: boolean) => ({
    ...signsOfLife.sensors,
    // A screen reader and a keyboard press without a touch, which the loader would have taken.
    onClickCapture(event: { stopPropagation(): void }) {
      if (busy.loaders > 0) event.stopPropagation()
      return signsOfLife.notice()
    },
    'aria-hidden': !isFront,
    onFocusCapture: isFront ? undefined : () => refuge.current?.focus(),
    // A view that may collapse would move all that is in it when one of these changes.
    collapsable: false,
    style: styles.fill,
  })

  return (
    <>
      <View {...reach(front < 0)}>{children}</View>
      {open.map(({ id, layer }, place) => (
        <View key={id} {...reach(place === front)}>
          {place === front && <FocusRefuge ref={refuge} />}
          <Dialog {...layer} />
        </View>
      ))}
    </>
  )
}

/** Where the focus is put that has gone astray. From here the Tab key leads into the window. */
const FocusRefuge = ({ ref }: { ref: RefObject<TextInputInstance | null> }) => (
  <TextInput
    ref={ref}
    aria-hidden
    showSoftInputOnFocus={false}
    autoComplete="off"
    maxLength={0}
    style={styles.unseen}
  />
)

function Dialog({ leaving, label, onRequestClose, children }: WindowProps) {
  const layer = useReadingLayer(!leaving, label)

  return (
    // A view that collapses takes no gesture.
    <View
      role="dialog"
      aria-label={label}
      collapsable={false}
      onAccessibilityEscape={onRequestClose}
      style={styles.fill}
    >
      <InReadingLayer value={layer}>{children}</InReadingLayer>
    </View>
  )
}

/** The children keep only the contexts that are marked as `carried`. */
export function Window({ children, ...window }: WindowProps) {
  const carry = useCarriedContexts()
  return carry(children, content => <Opening {...window}>{content}</Opening>)
}

function Opening({ leaving, label, onRequestClose, children }: WindowProps) {
  const id = useId()
  const [failure, setFailure] = useState<{ error: unknown }>()

  // First, for a field in the window may take the keyboard.
  useLayoutEffect(() => (leaving ? undefined : screenKeyboard.pause()), [leaving])
  useLayoutEffect(
    () => windows.put(id, { leaving, label, onRequestClose, children: <Relay onError={setFailure}>{children}</Relay> }),
    [id, leaving, label, onRequestClose, children],
  )
  useLayoutEffect(() => () => windows.remove(id), [id])

  // Here, where the screen around it has its boundary.
  if (failure) throw failure.error
  return null
}

class Relay extends Component<ContentProps & { onError: (failure: { error: unknown }) => void }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  componentDidCatch(error: unknown) {
    this.props.onError({ error })
  }
  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}

/** The loader stands after the `FrontLayer`, and so above it already. */
export const InFront = ({ children }: ContentProps) => children

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  // Android gives no focus to what has no size.
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
})
