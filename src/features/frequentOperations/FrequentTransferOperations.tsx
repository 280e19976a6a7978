/*
 * Turns the saved transfers, each paired with its beneficiary if there is one, into the entries
 * that SavedList shows. Using one again opens the transfer form with the saved order as its
 * parameter. The caller's header, message and disableDelete pass through untouched.
 */
import { useIntl } from 'react-intl'
import { getBeneficiaries } from '@/features/transfers/beneficiaries/actions'
import Payee from '@/features/transfers/beneficiaries/Payee'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useBankName } from '@/reducers/useBankName'
import { useLoad } from '@/ui/screen/useLoad'
import { getTransfersFrequentOperations } from './actions'
import type { SavedEntry } from './SavedEntry'
import { SavedList, type SavedListProps } from './SavedList'
import { getSavedTransfers } from './selectors'

export default function DFrequentTransferOperations(props: SavedListProps) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const transfers = useAppSelector(getSavedTransfers)
  const bank = useBankName()
  // Serves alone after a deletion, when the beneficiaries needn't be asked for again. In `load` a
  // failure here fails the whole, whereas allSettled keeps a failed request for beneficiaries from
  // hiding the transfers.
  const reload = () => dispatch(getTransfersFrequentOperations())
  // Without the beneficiaries a row shows the account in place of a name.
  const load = useLoad(() => Promise.all([reload(), Promise.allSettled([dispatch(getBeneficiaries())])]))

  const label = (name: 'transferType' | 'originAccount' | 'destinationAccount') =>
    intl.formatMessage({ id: `frequentOperations.transfers.details.${name}` })

  // A transfer to account 0002 whose beneficiary is Marta shows "Marta" as its destination in the
  // details; without a beneficiary it shows "0002", and without an account either, a dash.
  const entries = transfers.map(({ saved, beneficiary }): SavedEntry => {
    // The description may come empty or null, and both turn into a dash.
    const { id, description, creationDate, transferType, fields } = saved
    const payee = beneficiary?.name ?? fields.destinationAccount
    return {
      ...{ id, creationDate, kind: transferType, amount: fields.amount, currency: fields.currency },
      description: description || '-',
      payee: <Payee beneficiary={beneficiary} account={fields.destinationAccount} />,
      details: [
        { label: label('transferType'), value: intl.formatMessage({ id: 'transfers.type' }, { transferType, bank }) },
        { label: label('originAccount'), value: fields.originAccount || '-' },
        { label: label('destinationAccount'), value: payee || '-' },
      ],
      // A copy, so that the form takes the same transfer in a second time too.
      onReuse: () => navigate('TransfersContainer', { frequentOperation: { ...saved } }),
    }
  })

  return <SavedList {...props} subject="transfers" load={load} entries={entries} reload={reload} />
}
