/*
 * Connects the international form to the route and the store. The form's values are completed with
 * the account and amount from the params, sent, and handed on to the summary.
 */
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { sendTransfer } from '../sendTransfer'
import TransfersProgressHeader from '../TransfersProgressHeader'
import InternationalStepTwo, { type InternationalValues } from './InternationalStepTwo'

export default function DTransfersInternationalStepTwoContainer() {
  const dispatch = useAppDispatch()
  const params = useParams<'TransfersInternationalStepTwo'>()
  const { debitAccount, destinationAccount, amount } = params

  function send(values: InternationalValues) {
    // The values come last but cannot replace the fields before them, as their type leaves those
    // out.
    const body = { currency: debitAccount.currency, destinationAccount, amount: Number(amount), ...values }
    const summary = { routeName: 'TransfersInternationalSummary', params: { ...params, body } } as const
    // Returned so that the form receives the result of the dispatch.
    return dispatch(sendTransfer(params, body, summary))
  }

  return (
    <>
      <TransfersProgressHeader type="international" step={2} />
      <InternationalStepTwo {...params} onSubmit={send} />
    </>
  )
}
