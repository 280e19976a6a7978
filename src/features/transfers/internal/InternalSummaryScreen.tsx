/*
 * Shows the outcome of an internal transfer as its third step. It works from the route's params
 * alone, among them the body that was sent.
 */
import { useIntl } from 'react-intl'
import Summary from '@/features/orders/transaction/summary/Summary'
import { useParams } from '@/navigation/hooks'
import { rowsOf } from '../fields'
import TransfersFormHeader from '../TransfersFormHeader'
import TransfersProgressHeader from '../TransfersProgressHeader'

export default function DTransfersInternalSummary() {
  const intl = useIntl()
  const params = useParams<'TransfersInternalSummary'>()
  // The previous step chose textNames, and the list is empty when its optional part was switched
  // off.
  const { debitAccount, creditAccount, destinationAccount, schedule, body, textNames } = params
  const { debitDate, executionDateStatus, expenses, firstHolderName } = params

  // The holder's name is put among the texts as beneficiaryName to get that label. It leads the
  // rows, and is the single one when textNames is empty.
  return (
    <>
      <TransfersProgressHeader type="internal" step={3} />
      <Summary
        DetailsComponent={
          <TransfersFormHeader
            {...{ debitAccount, creditAccount, destinationAccount, schedule, debitDate, executionDateStatus }}
            amount={body.amount}
            transparent
          />
        }
        expenses={expenses}
        optionalData={rowsOf(intl, { ...body, beneficiaryName: firstHolderName }, ['beneficiaryName', ...textNames])}
      />
    </>
  )
}
