import { useIntl } from 'react-intl'
import AccountField, { accountOf } from '@/features/accounts/AccountField'
import { getAccounts } from '@/features/accounts/actions'
import TermOperationsForm, { sidesOf } from '@/features/accounts/term/TermOperationsForm'
import type { DebitAccount } from '@/features/accounts/types'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { getSavingsList } from '../actions'
import type { Move } from '../params'
import { getCurrentAccountsIn, getGoals, otherSides } from '../selectors'
import { type Flow, flows, stepsOf } from './flows'
import { goalOf, SavingsBanner, SavingsField } from './SavingsPicker'

type Props = {
  flow: Flow
  /** Sends the order of a move with an account. One between two goals goes on to its summary, which sends it. */
  onSubmit: (move: Move & { account: DebitAccount }) => unknown
}

/** The other side of a move, and its amount. */
export default function AmountStep({ flow, onSubmit }: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack, navigate } = useNavigation()
  const { saving: opened, skipToStepOne, isTransfer } = useParams<(typeof flows)[Flow]['amountRoute']>()
  const { titleId, operationType, summaryRoute } = flows[flow]
  const isReinforcement = operationType === 'reinforce'
  usePreload(summaryRoute)

  const goals = useAppSelector(getGoals)
  const listed = goals.find(({ id }) => id === opened.id)
  const saving = { ...opened, ...listed, currency: opened.currency }
  const accounts = useAppSelector(state => getCurrentAccountsIn(state, saving.currency))
  const others = isTransfer ? otherSides(goals, saving.id, operationType) : []

  // An order in doubt makes the store forget the goals. The accounts may have failed to load with them.
  const { load, empty } = useAccountsLoad(isTransfer ? others[0] : accounts[0], () =>
    Promise.all([!listed && dispatch(getSavingsList()), !isTransfer && dispatch(getAccounts('current'))]),
  )
  // It may also have finished or emptied the goal.
  const isOpen = listed && (isReinforcement || listed.currentAmount > 0) && (!isTransfer || others.length > 0)

  function submit(amount: number, side?: string) {
    const otherSaving = goalOf(others, side)
    if (otherSaving) return navigate(summaryRoute, { saving, skipToStepOne, amount, otherSaving })
    const account = accountOf(accounts, side)
    return account && onSubmit({ saving, skipToStepOne, amount, account })
  }

  const sides = sidesOf[operationType]
  const banner = isTransfer ? (
    <SavingsField
      name="side"
      label={intl.formatMessage({ id: `app.${sides.other}` })}
      others={others}
      currency={saving.currency}
    />
  ) : (
    <AccountField name="side" side={sides.other} accounts={accounts} />
  )

  return (
    <Preloader
      load={load}
      empty={isOpen ? empty : <EmptyState titleId={titleId} messageId="savings.unavailable" icon="goal-account" />}
    >
      <ProgressHeader
        title={intl.formatMessage({ id: titleId })}
        step={stepsOf(skipToStepOne) - 1}
        maxSteps={stepsOf(skipToStepOne)}
        onPressBack={() => (skipToStepOne ? navigate('SavingsContainer') : goBack())}
      />
      <TermOperationsForm
        // It starts with all that a goal holds which is finished.
        key={flow === 'finish' ? saving.currentAmount : undefined}
        {...{ operationType, banner }}
        subject={
          <SavingsBanner
            label={intl.formatMessage({ id: `app.${sides.own}` })}
            savings={saving}
            currency={saving.currency}
          />
        }
        currency={saving.currency}
        currentBalance={side => (isReinforcement ? goalOf(others, side) : saving)?.currentAmount}
        {...(flow === 'finish' && { forceTotalMobilization: true, initialValue: saving.currentAmount })}
        disableSchedule
        useIntegerAmount
        onSubmit={({ amount, side }) => submit(amount, side)}
      />
    </Preloader>
  )
}
