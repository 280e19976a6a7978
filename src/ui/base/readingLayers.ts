import { createContext, useEffect, useState } from 'react'
import type { HostInstance } from 'react-native'
import { leadReader } from '@/platform/announce'
import { lastPressed, type Pressed } from './lastPressed'

/** The screens, or what has opened above them. */
type ReadingLayer = {
  /** What is on show there. Of several, the latest counts. */
  titles: HostInstance[]
  /** Said where there is no title. */
  label?: string
  /** What was pressed there to open the layer above. */
  opener?: Pressed
}

const screens: ReadingLayer = { titles: [] }
let layers = [screens]

export const InReadingLayer = createContext(screens)

/** Where a screen reader goes on: at what was pressed there, if that is still on show, or else at the title. */
function placeInFront() {
  const { titles, label, opener } = layers.at(-1) ?? screens
  return typeof opener === 'object' && opener.isConnected ? opener : (titles.at(-1) ?? label)
}

/** A title has come to the front of its layer. The result says that it has left. */
export function arriveAt(title: HostInstance, layer: ReadingLayer) {
  layer.titles.push(title)
  layer.opener = undefined
  // What led to a new screen is covered by it.
  if (layer === screens) lastPressed.take()
  if (layer === layers.at(-1)) leadReader(placeInFront)
  return () => {
    layer.titles = layer.titles.filter(other => other !== title)
    layer.opener = undefined
  }
}

/** A title has changed, as it does with the next account. It is heard, and the customer stays at what they have pressed. */
export function sayTitle(text: string, layer: ReadingLayer) {
  if (layer === layers.at(-1)) leadReader(() => text)
}

/**
 * For what opens above the screens, whose content it stands around as `InReadingLayer`. By itself a phone's screen reader
 * follows only to a window of the system's, and back to where it was.
 */
export function useReadingLayer(isOpen: boolean, label?: string) {
  const [layer] = useState<ReadingLayer>({ titles: [], label })

  useEffect(() => {
    if (!isOpen) return
    const below = layers.at(-1) ?? screens
    below.opener = lastPressed.take()
    layer.opener = undefined
    layers = [...layers, layer]
    leadReader(placeInFront)

    return () => {
      const wasInFront = layers.at(-1) === layer
      layers = layers.filter(other => other !== layer)
      if (wasInFront) leadReader(placeInFront)
    }
  }, [isOpen, layer])

  return layer
}
