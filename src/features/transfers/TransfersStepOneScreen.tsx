/*
 * Runs the first step for all three kinds of transfer. It loads the periods for the schedule,
 * shows the form and leads to the second step of the kind in `type`. A national transfer is first
 * put to the bank, and the reply goes along as `nationalFields`. The route's own params are passed
 * on too, so the next step still knows the accounts.
 */
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useAttempt } from '@/ui/screen/useAttempt'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getTransferPeriods, getValidateNationalTransfer } from './actions'
import TransfersProgressHeader from './TransfersProgressHeader'
import TransfersStepOne, { type StepOneValues } from './TransfersStepOne'

/**
 * The first name is where `goOn` leads, and both are preloaded. `as const` keeps them as literal
 * route names.
 */
const furtherSteps = {
  internal: ['TransfersInternalStepTwo', 'TransfersInternalSummary'],
  national: ['TransfersExternalStepTwo', 'TransfersExternalSummary'],
  international: ['TransfersInternationalStepTwo', 'TransfersInternationalSummary'],
} as const

export default function TransfersStepOneScreen() {
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const params = useParams<'TransfersInternalStepOne' | 'TransfersExternalStepOne' | 'TransfersInternationalStepOne'>()
  const { type, debitAccount } = params
  // These screens are loaded lazily, so fetching them while the form is filled in shortens the
  // wait later.
  usePreload(...furtherSteps[type], 'TransfersStatus')

  // Without the periods a one-off transfer can still be made.
  useLoadOnce(() => (type === 'international' ? undefined : dispatch(getTransferPeriods(debitAccount, type))))
  // Kept per account number, and undefined until the reply for this account is in.
  const periods = useAppSelector(state => state.transfers.recurringTypes[debitAccount.number])

  // The form's values are spread after the params, so an edited amount replaces the one that the
  // route brought.
  async function goOn(values: StepOneValues) {
    if (type !== 'national') return navigate(furtherSteps[type][0], { ...params, ...values })

    const { amount, isUrgent } = values
    // Without a result the user stays on the form with the values entered.
    const validation = await attempt(dispatch(getValidateNationalTransfer(debitAccount, { amount, isUrgent })))
    if (!validation) return
    const nationalFields = validation.value
    // The reply decides the urgency and the switch is kept apart. With the switch off and no
    // categories in the reply, this gives `userSetUrgent: false` and `isUrgent: true`. An empty
    // list of categories still counts as not urgent.
    const urgency = { userSetUrgent: isUrgent, isUrgent: !nationalFields.categories }
    // `urgency` must come after `values`, or the switch's `isUrgent` would win over the one taken
    // from the reply.
    navigate('TransfersExternalStepTwo', { ...params, ...values, ...urgency, nationalFields })
  }

  return (
    <>
      <TransfersProgressHeader type={type} step={1} />
      <TransfersStepOne {...params} periods={periods} onSubmit={goOn} />
    </>
  )
}
