import { type IntlShape, useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useAppSelector } from '@/reducers/hooks'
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

/** The other side's. Two goals may share one, too, and then differ in what they hold and aim at. */
function nameOf({ account, otherSaving }: Move, intl: IntlShape) {
  if (account) return nameWithCode(account.name, account.number)
  if (!otherSaving) return undefined
  const figures = [otherSaving.currentAmount, otherSaving.total].map(figure => exactAmount(figure, intl))
  return nameWithCode(otherSaving.name, figures.join(' / '))
}

export default function MoveSummary({ flow, move, onSubmit }: Props) {
  const intl = useIntl()
  const { saving, amount, account, skipToStepOne } = move
  const otherSide =
    flow === 'reinforce' && account
      ? { label: account.number, value: handleEmptyValue(account.name) }
      : { label: intl.formatMessage({ id: flow === 'reinforce' ? 'app.from' : 'app.to' }), value: nameOf(move, intl) }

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
