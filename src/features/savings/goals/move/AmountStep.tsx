import { useIntl } from 'react-intl'
import type { CurrentAccount } from '@/api/records/accounts'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import TermOperationsForm from '@/features/accounts/term/TermOperationsForm'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useChoice } from '@/ui/lists/useChoice'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import type { Move } from '../params'
import { getCurrentAccountsIn, getGoals, otherSides } from '../selectors'
import { type Flow, flows, stepsOf } from './flows'
import SavingsPicker from './SavingsPicker'

type Props = {
  flow: Flow
  /** Sends the order of a move with an account. One between two goals goes on to its summary, which sends it. */
  onSubmit: (move: Move & { account: CurrentAccount }) => unknown
}

/** The other side of a move, and its amount. */
export default function AmountStep({ flow, onSubmit }: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack, navigate } = useNavigation()
  const { saving, skipToStepOne, isTransfer } = useParams<(typeof flows)[Flow]['amountRoute']>()
  const { titleId, operationType, summaryRoute } = flows[flow]
  const isReinforcement = operationType === 'reinforce'
  usePreload(summaryRoute)

  const choice = useAccountChoice(useAppSelector(state => getCurrentAccountsIn(state, saving.currency)))
  const { account } = choice
  // The goals are shown also when the accounts couldn't be loaded with them.
  const load = useLoadOnce(() => (isTransfer || account ? undefined : dispatch(getAccounts('current'))))

  const others = otherSides(useAppSelector(getGoals), saving.id, operationType)
  const [otherId, chooseOther] = useChoice(others.map(({ id }) => id))
  const otherSaving = isTransfer ? others.find(({ id }) => id === otherId) : undefined

  function submit(amount: number) {
    if (otherSaving) return navigate(summaryRoute, { saving, amount, otherSaving })
    return account && onSubmit({ saving, skipToStepOne, amount, account })
  }

  const banner = otherSaving ? (
    <SavingsPicker
      label={intl.formatMessage({ id: isReinforcement ? 'app.from' : 'app.to' })}
      others={others}
      savings={otherSaving}
      currency={saving.currency}
      onChange={chooseOther}
    />
  ) : (
    <AccountPicker
      title={isReinforcement ? intl.formatMessage({ id: 'savings.modal.header.title' }) : undefined}
      {...choice}
    />
  )

  return (
    <Preloader load={load}>
      <ProgressHeader
        title={intl.formatMessage({ id: titleId })}
        step={stepsOf(skipToStepOne) - 1}
        maxSteps={stepsOf(skipToStepOne)}
        onPressBack={() => (skipToStepOne ? navigate('SavingsContainer') : goBack())}
      />
      <TermOperationsForm
        {...{ operationType, banner }}
        currency={saving.currency}
        currentBalance={(isReinforcement ? otherSaving : saving)?.currentAmount}
        {...(flow === 'finish' && { forceTotalMobilization: true, initialValue: saving.currentAmount })}
        disableSchedule
        useIntegerAmount
        disableSubmit={!otherSaving && !account}
        onSubmit={({ amount }) => submit(amount)}
      />
    </Preloader>
  )
}
