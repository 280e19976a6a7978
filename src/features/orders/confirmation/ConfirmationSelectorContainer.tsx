import { getParkedConfirmation, type ParkedConfirmation } from '@/reducers/confirmations'
import { useAppSelector } from '@/reducers/hooks'
import Loader from '@/ui/layers/Loader'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import { lazy } from '@/utils/lazy'
import GivenUp from './GivenUp'

const ConfirmationsSelector = lazy(() => import('./ConfirmationsSelector'), { Loading, Failed: GivenUp })

/** While the selector loads, the operation that asked must not be sent again. */
function Loading({ confirmation }: { confirmation: ParkedConfirmation }) {
  return !confirmation.pending && <Loader requests={[confirmation.transactionId]} />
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
