import { lazy, Suspense } from 'react'
import { getParkedConfirmation } from '@/reducers/errors'
import { useAppSelector } from '@/reducers/hooks'
import Loader from '@/ui/Loader'

const ConfirmationsSelector = lazy(() => import('./ConfirmationsSelector'))

/** Gives each parked transaction a selector of its own, which ends with it. */
export function DConfirmationSelectorContainer() {
  const confirmation = useAppSelector(getParkedConfirmation)
  if (!confirmation) return null

  return (
    // While the selector loads, the operation that asked must not be sent again.
    <Suspense fallback={!confirmation.pending && <Loader requests={[confirmation.transactionId]} />}>
      <ConfirmationsSelector key={confirmation.transactionId} confirmation={confirmation} />
    </Suspense>
  )
}
