import { useState } from 'react'
import { useIntl } from 'react-intl'
import { getAccountsOfType } from '@/features/accounts/selectors'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useAppSelector } from '@/reducers/hooks'
import { Recap, RecapRow } from '@/ui/form/Recap'
import { accountAmong, handleEmptyValue, nameWithCode } from '@/utils/formatters'
import { exactAmount } from '../amounts'
import GoalRecap from '../GoalRecap'
import type { Move, OpenedGoal } from '../params'
import { getGoals } from '../selectors'
import { type Flow, flows, stepsOf } from './flows'

type Props = {
  flow: Flow
  move: Move
  /** Sends a move between two goals. One with an account has been sent, and is confirmed here. */
  onSubmit?: () => unknown
}

/** The other side in words that fit no other one. */
function useOtherName({ account, otherSaving }: Move) {
  const intl = useIntl()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const goals = useAppSelector(getGoals)
  // As the summary opens, because its order makes the store forget the goals.
  const [isShared] = useState(() => goals.some(({ id, name }) => id !== otherSaving?.id && name === otherSaving?.name))
  if (account) return accountAmong(accounts, account)
  if (!otherSaving || (otherSaving.name && !isShared)) return otherSaving?.name
  // They differ in what they hold and aim at.
  const figures = [otherSaving.currentAmount, otherSaving.total].map(figure => exactAmount(figure, intl))
  return nameWithCode(otherSaving.name, figures.join(' / '))
}

export default function MoveSummary({ flow, move, onSubmit }: Props) {
  const intl = useIntl()
  const { saving, amount, account, skipToStepOne } = move
  const otherName = useOtherName(move)
  const otherSide =
    flow === 'reinforce' && account
      ? { label: account.number, value: handleEmptyValue(account.name) }
      : { label: intl.formatMessage({ id: flow === 'reinforce' ? 'app.from' : 'app.to' }), value: otherName }

  return (
    <SummaryScreen
      title={intl.formatMessage({ id: flows[flow].titleId })}
      steps={stepsOf(skipToStepOne)}
      DetailsComponent={<DSavingsSummaryHeader saving={saving} />}
      ExpensesComponent={
        <Recap transparent>
          <RecapRow {...otherSide} />
          <RecapRow
            label={intl.formatMessage({ id: 'transfers.amount' })}
            value={exactAmount(amount, intl)}
            type="title"
          />
        </Recap>
      }
      onSubmit={onSubmit}
    />
  )
}

export function DSavingsSummaryHeader({ saving: { id, name, total, currency } }: OpenedGoal) {
  // Unknown once this order may have changed it.
  const currentAmount = useAppSelector(state => state.savings.entities[id]?.currentAmount)
  return <GoalRecap savingsName={name} amount={total} {...{ currentAmount, currency }} transparent />
}
