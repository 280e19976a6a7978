/*
 * Shows the international summary as step three, fed from the route's params.
 */
import { useParams } from '@/navigation/hooks'
import TransfersProgressHeader from '../TransfersProgressHeader'
import InternationalSummary from './InternationalSummary'

export default function InternationalSummaryScreen() {
  // The body is the one built in step two. No onSubmit is passed on from here.
  const { debitAccount, creditAccount, body, expenses } = useParams<'TransfersInternationalSummary'>()
  return (
    <>
      <TransfersProgressHeader type="international" step={3} />
      <InternationalSummary {...{ debitAccount, creditAccount, body, expenses }} />
    </>
  )
}
