/*
 * Lays out the recap of a cheque order: its type, number of lots and delivery branch go as
 * children into ChecksSummary, which itself gets the account and the expenses. All five values
 * come from the route's parameters, so the screen that navigates here has to pass them.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { RecapColumns, RecapRow } from '@/ui/form/Recap'
import ChecksSummary from '../ChecksSummary'
import { DChecksRequestHeader } from '../OrderHeader'

export default function DChecksSummaryContainer() {
  const intl = useIntl()
  const { account, expenses, checkType, numberOfLots, branch } = useParams<'ChecksSummary'>()

  return (
    <>
      <DChecksRequestHeader />
      <ChecksSummary account={account} expenses={expenses}>
        <RecapColumns>
          <RecapRow label={intl.formatMessage({ id: 'checks.request.type' })} value={checkType} />
          <RecapRow
            label={intl.formatMessage({ id: 'checks.request.lots' })}
            value={String(numberOfLots)}
            align="right"
          />
        </RecapColumns>
        <RecapRow label={intl.formatMessage({ id: 'checks.request.delivery' })} value={branch.name} />
      </ChecksSummary>
    </>
  )
}
