/*
 * Turns the saved payments in the store into the entries that SavedList shows, with texts, payee
 * and the action to use each again. The store's accounts and payment entities fill in what a saved
 * payment doesn't hold itself. The first loading depends on the payment type, while the reload
 * after a deletion asks for the payment lists as a whole.
 */
import { useIntl } from 'react-intl'
import PaymentItem from '@/features/payments/PaymentItem'
import { toPayee } from '@/features/payments/selectors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Text from '@/ui/base/Text'
import { useLoad } from '@/ui/screen/useLoad'
import { getPaymentsFrequentOperations } from './actions'
import type { SavedEntry } from './SavedEntry'
import { SavedList, type SavedListProps } from './SavedList'
import { loadSavedPayments, reusePayment } from './savedPayments'
import { getSavedPayments } from './selectors'
import type { SavedPayment, SavedPaymentType, SavedTaxTransfer } from './types'

/**
 * Both shapes with every field optional, so that one destructuring reads a payment and a tax
 * transfer alike; a field that the entry lacks comes out undefined.
 */
type Fields = Partial<SavedPayment['fields'] & SavedTaxTransfer['fields']>

/** The saved payments of one kind, or of all. */
export default function DFrequentPaymentOperations({
  paymentType,
  ...props
}: SavedListProps & { paymentType?: SavedPaymentType }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const payments = useAppSelector(state => getSavedPayments(state, paymentType))
  const accounts = useAppSelector(state => state.accounts.entities)
  const entities = useAppSelector(state => state.payments.entities)
  const load = useLoad(() => dispatch(loadSavedPayments(paymentType)))

  const label = (name: 'paymentType' | 'originAccount' | 'destinationAccount') =>
    intl.formatMessage({ id: `frequentOperations.payments.details.${name}` })

  const entries = payments.map((saved): SavedEntry => {
    const { id, description, creationDate } = saved
    const {
      entity,
      reference,
      amount,
      currency,
      account = '',
      originAccount,
      destinationAccount,
    }: Fields = saved.fields
    // A tax transfer has no `paymentType`. It takes the texts and the reuse of 'taxes', but its
    // entry below gets the kind 'taxesTransfer', because SavedList finds the permission and the
    // delete request by that kind.
    const kind = 'paymentType' in saved ? saved.paymentType : 'taxes'
    // The saved currency goes before that of the account. The payee is drawn from its entity,
    // except for taxes or where no entity was saved: there the destination account stands in its
    // place.
    return {
      ...{ id, creationDate, amount },
      description: description || '-',
      kind: 'paymentType' in saved ? kind : 'taxesTransfer',
      currency: currency ?? accounts[account]?.currency,
      payee:
        entity && kind !== 'taxes' ? (
          <PaymentItem item={toPayee(entities, kind, entity)} />
        ) : (
          <Text type="caption">{destinationAccount}</Text>
        ),
      details: [
        { label: label('paymentType'), value: intl.formatMessage({ id: `payments.${kind}` }) },
        { label: intl.formatMessage({ id: 'payments.frequent.reference' }), value: reference },
        { label: intl.formatMessage({ id: 'payments.frequent.entity' }), value: entity },
        { label: label('originAccount'), value: originAccount ?? account },
        { label: label('destinationAccount'), value: destinationAccount },
      ],
      onReuse: () => dispatch(reusePayment(saved, kind)),
    }
  })

  // Asks again for all the permitted lists, also when `paymentType` narrows what is shown.
  const reload = () => dispatch(getPaymentsFrequentOperations())
  return <SavedList {...props} subject="payments" load={load} entries={entries} reload={reload} />
}
