import { useIntl } from 'react-intl'
import Summary from '@/features/orders/transaction/summary/Summary'
import { useParams } from '@/navigation/hooks'
import { rowsOf } from '../fields'
import TransfersFormHeader from '../TransfersFormHeader'
import TransfersProgressHeader from '../TransfersProgressHeader'

export default function DTransfersExternalSummary() {
  const intl = useIntl()
  const params = useParams<'TransfersExternalSummary'>()
  const { debitAccount, creditAccount, schedule, body, textNames, category, motive } = params
  const { debitDate, executionDateStatus, expenses } = params
  const { amount, isUrgent, beneficiaryName, beneficiaryAddress } = body

  return (
    <>
      <TransfersProgressHeader type="national" step={3} />
      <Summary
        DetailsComponent={
          <TransfersFormHeader
            {...{ debitAccount, creditAccount, schedule, debitDate, executionDateStatus, amount }}
            {...{ beneficiaryName, beneficiaryAddress, category, motive }}
            urgent={isUrgent}
            transparent
          />
        }
        expenses={expenses}
        expensesLabel={intl.formatMessage({ id: 'transfers.national.summary.totalComissions' })}
        optionalData={rowsOf(intl, body, textNames)}
        footnote={intl.formatMessage({ id: 'transfers.national.summary.footnote' })}
      />
    </>
  )
}
