import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsFocused } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { type DocumentOptions, openDocument } from './openDocument'

type Props = DocumentOptions & {
  /** A PDF document in Base64; empty while there is none. */
  report?: string
  /** Called when the document has been handled, also in vain. Empty `report` here, or it won't open a second time. */
  onDismiss: () => void
}

/** Opens a document that is handed to it while its screen is on show. A screen that fetches one uses `useDocument`. */
export default function Report({ report, onDismiss, ...options }: Props) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const seen = useRef(report)

  const open = useEffectEvent(() => isFocused && dispatch(openDocument(report, options)).then(() => onDismiss()))

  useEffect(() => {
    if (report && report !== seen.current) open()
    seen.current = report
  }, [report])

  return null
}
