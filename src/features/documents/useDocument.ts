import { useEffect, useRef } from 'react'
import type { ConditionsDocument, ReportDocument } from '@/api/records/reports'
import type { RequestAction } from '@/api/requestAction'
import { useIsFocused } from '@/navigation/hooks'
import { alertFailure } from '@/reducers/alertFailure'
import { useAppDispatch } from '@/reducers/hooks'
import { clearReport } from '@/reducers/reports'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { type DocumentOptions, openDocument } from './openDocument'

type DocumentRequest = RequestAction<Partial<ReportDocument & ConditionsDocument> | null>

/**
 * Gives the function for a press that fetches a document and opens it, and that answers whether it has come, also to a
 * phone that can't show it: `open(getReport(path, method), { fileName })`. It takes the document from its own reply, so no
 * other screen opens it.
 */
export function useDocument() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isShown = useRef(false)
  const isBusy = useRef(false)

  useEffect(() => {
    isShown.current = isFocused
    return () => {
      isShown.current = false
    }
  }, [isFocused])

  return useSteadyCallback(async (request: DocumentRequest, options: DocumentOptions) => {
    if (isBusy.current) return false
    isBusy.current = true
    try {
      const outcome = await dispatch(request).catch(failure => dispatch(alertFailure(failure)))
      if (!outcome || !isShown.current) return false
      const document = outcome.value?.report ?? outcome.value?.file
      await dispatch(openDocument(document, options))
      return Boolean(document)
    } finally {
      isBusy.current = false
      dispatch(clearReport())
    }
  })
}
