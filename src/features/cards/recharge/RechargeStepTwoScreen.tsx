import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import Banner from '@/ui/base/Banner'
import { asOfToday, UNIQUE } from '@/ui/dates/schedule'
import InputField from '@/ui/form/InputField'
import Optional from '@/ui/form/Optional'
import Step from '@/ui/form/Step'
import { rechargePrePaidCard } from '../actions'
import CardBanner from '../operations/CardBanner'
import OperationRows from '../operations/OperationRows'
import { orderRoutes } from '../operations/operationRoutes'
import RechargeAccountBanner from '../operations/RechargeAccountBanner'
import type { Recharge } from '../params'
import { chargeInformation } from './chargeInformation'

const MAX_LENGTH = 100

function orderRecharge({ card, account, amount, ...timed }: Recharge, description: string, observations: string) {
  const schedule = asOfToday(timed.schedule)
  const { periodId, startDate, endDate } = schedule
  const recurs = periodId !== UNIQUE
  const recurrence = recurs && { recurringFrequency: periodId, initialDate: startDate, finalDate: endDate }
  const params = { card, account, amount, schedule, description, observations }

  return rechargePrePaidCard(
    card.number,
    { accountNumber: account.number, amount, ...recurrence, description, observations },
    orderRoutes(card, recurs ? 'recharge-schedule' : 'recharge', { routeName: 'CardsRechargeSummary', params }),
  )
}

export default function DCardsRechargeStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const recharge = useParams<'CardsRechargeStepTwo'>()
  usePreload('CardsRechargeSummary')

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.recharge' })}
      step={2}
      maxSteps={3}
      initialValues={{ optional: false, description: '', observations: '' }}
      onSubmit={({ description, observations }) => dispatch(orderRecharge(recharge, description, observations))}
    >
      <RechargeAccountBanner account={recharge.account} />
      <CardBanner card={recharge.card} />
      <Banner>
        <OperationRows rows={chargeInformation({ ...recharge, schedule: asOfToday(recharge.schedule) }, intl)} />
      </Banner>
      <Optional name="optional" label={intl.formatMessage({ id: 'cards.optional' })}>
        <InputField
          name="description"
          label={intl.formatMessage({ id: 'cards.recharge.description' })}
          maxLength={MAX_LENGTH}
        />
        <InputField
          name="observations"
          label={intl.formatMessage({ id: 'cards.recharge.observations' })}
          maxLength={MAX_LENGTH}
          note={intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length: MAX_LENGTH })}
        />
      </Optional>
    </Step>
  )
}
