import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { Recap, RecapRow } from '@/ui/form/Recap'
import { handleEmptyValue, nameWithCode } from '@/utils/formatters'
import { exactAmount } from '../amounts'
import GoalRecap from '../GoalRecap'
import type { Move, OpenedGoal } from '../params'
import { type Flow, flows, stepsOf } from './flows'

type Props = {
  flow: Flow
  move: Move
  /** Sends a move between two goals. One with an account has been sent, and is confirmed here. */
  onSubmit?: () => unknown
}

export default function MoveSummary({ flow, move, onSubmit }: Props) {
  const intl = useIntl()
  const { saving, amount, account, otherSaving, skipToStepOne } = move
  const name = handleEmptyValue((account ?? otherSaving)?.name)
  const destination = account ? nameWithCode(account.name, account.number) : name
  const otherSide =
    flow === 'reinforce'
      ? { label: account?.number ?? intl.formatMessage({ id: 'app.from' }), value: name }
      : { label: intl.formatMessage({ id: 'app.to' }), value: destination }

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

export function DSavingsSummaryHeader({ saving: { name, total, currentAmount, currency } }: OpenedGoal) {
  return <GoalRecap savingsName={name} amount={total} {...{ currentAmount, currency }} transparent />
}
