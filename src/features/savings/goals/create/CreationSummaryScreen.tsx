import { useIntl } from 'react-intl'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { createSaving } from '../actions'
import { usePlanAsOfToday } from '../plan/usePlanAsOfToday'
import SavingsSummary from '../SavingsSummary'

export default function DSavingsSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { plan: planned, ...goal } = useParams<'SavingsSummary'>()
  const { accountNumber, savingsName, currency, amount, initialAmount } = goal
  const planAsOfToday = usePlanAsOfToday(planned, { amount, saved: 0 })
  const isSent = Boolean(initialAmount)
  const plan = isSent ? planned : planAsOfToday
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))

  return (
    <SavingsSummary
      title={intl.formatMessage({ id: 'savings.new.header' })}
      steps={goal.maxSteps}
      account={accounts.find(({ number }) => number === accountNumber)}
      {...{ savingsName, currency, amount, initialAmount }}
      plan={plan}
      onSubmit={isSent ? undefined : () => dispatch(createSaving({ ...goal, ...plan }))}
    />
  )
}
