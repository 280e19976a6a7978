import { createContext, useEffect, useState } from 'react'
import type { HostInstance } from 'react-native'
import { storeFocus } from '@/navigation/navigationMiddleware'
import { leadReader } from '@/platform/announce'
import { lastPressed } from './lastPressed'

/** The screens, or what has opened above them. */
type ReadingLayer = {
  title?: HostInstance
  /** Said where there is no title. */
  label?: string
  /** What was pressed there to open the layer above, and on which screen. */
  opener?: { view: typeof lastPressed.current; screen: unknown }
}

const screens: ReadingLayer = {}
let layers = [screens]

export const InReadingLayer = createContext(screens)

/** Where a screen reader goes on: at what was pressed there, if that is still on show, or else at the title. */
function placeInFront() {
  const { title, label, opener: { view, screen } = {} } = layers.at(-1) ?? screens
  return typeof view === 'object' && view.isConnected && screen === storeFocus.arrival() ? view : (title ?? label)
}

/** A title has come to the front of its layer; of several, the last one counts. The result says that it has left. */
export function arriveAt(title: HostInstance, layer: ReadingLayer) {
  layer.title = title
  layer.opener = undefined
  if (layer === layers.at(-1)) leadReader(placeInFront)
  return () => {
    if (layer.title === title) layer.title = undefined
  }
}

/**
 * For what opens above the screens, whose content it stands around as `InReadingLayer`. By itself a phone's screen reader
 * follows only to a window of the system's, and back to where it was.
 */
export function useReadingLayer(isOpen: boolean, label?: string) {
  const [layer] = useState<ReadingLayer>({ label })

  useEffect(() => {
    if (!isOpen) return
    const below = layers.at(-1)
    const opener = { view: lastPressed.current, screen: storeFocus.arrival() }
    layers = [...layers, layer]
    leadReader(placeInFront)

    return () => {
      const wasInFront = layers.at(-1) === layer
      layers = layers.filter(other => other !== layer)
      if (below) below.opener = opener
      if (wasInFront) leadReader(placeInFront)
    }
  }, [isOpen, layer])

  return layer
}
