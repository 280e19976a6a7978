import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { backButton } from '@/platform/backButton'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { InFront } from './InFront'
import { frontWindow, layers, sharesWindow, useLayers } from './layers'
import { modalTouches } from './modalTouches'
// At once: in a browser it notes what has the focus before a window opens.
import './Window'
import { Window } from './Window'

type Props = {
  open: boolean
  /** It is on its way out. */
  leaving: boolean
  label?: string
  onRequestClose: () => void
  children: ReactNode
}

/**
 * A see-through window over the whole application that keeps the focus and takes the back button.
 * In a shared window the children keep only the contexts that are marked as `carried`.
 */
export function ModalWindow({ open, leaving, label, onRequestClose, children }: Props) {
  const id = useId()
  const level = useLayers(({ modals }) => modals.indexOf(id))
  const isCovered = useLayers(({ modals }) => level >= 0 && modals.at(-1) !== id)
  const isLender = useLayers(({ lender }) => lender === id)
  const isLendingToNobody = useLayers(({ lender, modals }) => lender === id && modals.length === 0)
  // Back and Escape pass the loader by, and would close a panel whose answer is on its way to the bank.
  const requestClose = useSteadyCallback(() => {
    if (!layers.isBusy()) onRequestClose()
  })

  useLayoutEffect(() => {
    if (!open || leaving) return
    layers.open(id)
    return () => layers.leave(id)
  }, [id, open, leaving])

  useLayoutEffect(() => {
    if (!open) return
    const unsubscribe = backButton.subscribe(() => {
      requestClose()
      return true
    })
    return () => {
      unsubscribe()
      layers.close(id)
    }
  }, [id, open, requestClose])

  useEffect(() => {
    if (isLendingToNobody) layers.stopLending(id)
  }, [id, isLendingToNobody])
  useLayoutEffect(() => () => layers.stopLending(id), [id])

  const content = open && level >= 0 && (
    <View
      // In a browser the window itself is the dialog.
      {...(Platform.OS !== 'web' && { role: 'dialog', 'aria-label': label, onAccessibilityEscape: requestClose })}
      onStartShouldSetResponderCapture={modalTouches.notice}
      onMoveShouldSetResponderCapture={modalTouches.notice}
      aria-hidden={sharesWindow && isCovered}
      style={[StyleSheet.absoluteFill, { zIndex: level }]}
    >
      {children}
    </View>
  )

  if (sharesWindow && !isLender) return content && <InFront>{content}</InFront>
  // The window opens a moment before its content, so a browser notes where the focus was before an input takes it.
  if (!sharesWindow && !open) return null
  return (
    <Window leaving={leaving} label={label} onRequestClose={requestClose}>
      {content}
      <Guests of={id} />
    </Window>
  )
}

function Guests({ of }: { of: string }) {
  const guests = useLayers(state => (frontWindow(state) === of ? state.guests : undefined))
  return Object.entries(guests ?? {}).map(([id, guest]) => <Fragment key={id}>{guest}</Fragment>)
}
