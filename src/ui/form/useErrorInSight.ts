import { use, useCallback, useEffect, useRef, useState } from 'react'
import type { ViewInstance } from 'react-native'
import type { Scrollable } from '@/platform/keyboard'
import { Submission } from './formContexts'

/** Kept above an error line for the field that it speaks of. */
const fieldRoom = 140

/** Scrolls `page` to the topmost of the enlisted error lines in `content`, whenever a submission has ended. */
export function useErrorInSight() {
  const { ended } = use(Submission)
  const page = useRef<Scrollable>(null)
  const content = useRef<ViewInstance>(null)
  const [lines] = useState(() => new Set<ViewInstance>())

  const enlist = useCallback(
    (line: ViewInstance | null) => {
      if (!line) return
      lines.add(line)
      return () => void lines.delete(line)
    },
    [lines],
  )

  useEffect(() => {
    if (!ended || !content.current) return
    let topmost = Number.POSITIVE_INFINITY
    for (const line of lines) {
      line.measureLayout(content.current, (_, y) => {
        topmost = Math.min(topmost, y)
        page.current?.scrollTo({ y: Math.max(0, topmost - fieldRoom) })
      })
    }
  }, [ended, lines])

  return { page, content, enlist }
}
