import { type ComponentType, lazy, Suspense, useEffect } from 'react'
import { useIntl } from 'react-intl'
import type { ParkedConfirmation } from '@/reducers/confirmationsTypes'
import { getParkedConfirmation, raiseGlobalError, resetConfirmations } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Loader from '@/ui/layers/Loader'

type Selector = ComponentType<{ confirmation: ParkedConfirmation }>

// No screen stands around the selector: a download that fails would take the whole application with it.
const loadSelector = () => lazy<Selector>(() => import('./ConfirmationsSelector').catch(() => ({ default: NotLoaded })))

let ConfirmationsSelector = loadSelector()

/** Gives the transaction up, says so, and lets the next one try the download again. */
function NotLoaded() {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  useEffect(() => {
    ConfirmationsSelector = loadSelector()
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
    // While the selector loads, the operation that asked must not be sent again.
    <Suspense fallback={!confirmation.pending && <Loader requests={[confirmation.transactionId]} />}>
      <ConfirmationsSelector key={confirmation.transactionId} confirmation={confirmation} />
    </Suspense>
  )
}
