import { createContext, type RefObject, useCallback } from 'react'
import type { ViewInstance } from 'react-native'
import { carried } from '@/utils/carriedContexts'

/** Scrolls what has unfolded to the top of its page, or as near as it gets. */
export const Reveal = carried(createContext((_unfolded: ViewInstance) => {}))

/** For a page that scrolls: what it provides as `Reveal` to its content. */
export function useReveal(
  page: RefObject<{ scrollTo: (place: { y: number }) => void } | null>,
  content: RefObject<ViewInstance | null>,
) {
  return useCallback(
    (unfolded: ViewInstance) => {
      if (content.current) unfolded.measureLayout(content.current, (_, y) => page.current?.scrollTo({ y }))
    },
    [page, content],
  )
}
