import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import type { ParkedConfirmation } from '@/reducers/confirmationsTypes'
import { getParkedConfirmation, raiseGlobalError, resetConfirmations } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Loader from '@/ui/layers/Loader'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import { lazy } from '@/utils/lazy'

const ConfirmationsSelector = lazy(() => import('./ConfirmationsSelector'), { Loading, Failed: GivenUp })

/** While the selector loads, the operation that asked must not be sent again. */
function Loading({ confirmation }: { confirmation: ParkedConfirmation }) {
  return !confirmation.pending && <Loader requests={[confirmation.transactionId]} />
}

/** Gives the transaction up and says so. */
function GivenUp() {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  useEffect(() => {
    dispatch(resetConfirmations())
    const coreMessages = [intl.formatMessage({ id: 'app.unavailable.message' })]
    dispatch(raiseGlobalError({ message: intl.formatMessage({ id: 'app.unavailable' }), coreMessages }))
  }, [dispatch, intl])

  return null
}

/** Gives each parked transaction a selector of its own, which ends with it. */
export function DConfirmationSelectorContainer() {
  const confirmation = useAppSelector(getParkedConfirmation)
  if (!confirmation) return null

  return (
    // No screen stands around the selector: its crash would take the whole application with it.
    <ErrorBoundary key={`${confirmation.transactionId}/${confirmation.round}`} fallback={<GivenUp />}>
      <ConfirmationsSelector confirmation={confirmation} />
    </ErrorBoundary>
  )
}
