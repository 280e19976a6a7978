import { useIntl } from 'react-intl'
import { object } from 'yup'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import ScheduleField from '@/ui/dates/ScheduleField'
import { defaultSchedule } from '@/ui/dates/schedule'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { getCardPeriods } from '../actions'
import CardBanner from '../operations/CardBanner'

export default function DCardsRechargeStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { card, hasScheduleOperation } = useParams<'CardsRechargeStepOne'>()
  const periods = useAppSelector(state => state.cards.periods)
  const source = useAccountChoice(useAppSelector(state => getAccountsOfType(state, 'current')))
  const { account } = source
  usePreload('CardsRechargeStepTwo')

  // A card can be recharged once without the periods.
  const accountsLoad = useAccountsLoad(account, () =>
    Promise.all([dispatch(getAccounts('current')), Promise.allSettled([dispatch(getCardPeriods('new'))])]),
  )

  return (
    <Preloader {...accountsLoad}>
      <Step
        title={intl.formatMessage({ id: 'cards.operations.recharge' })}
        step={1}
        maxSteps={3}
        initialValues={{ amount: '', schedule: defaultSchedule() }}
        validationSchema={object({ amount: amountRule(intl) })}
        onSubmit={({ amount, schedule }) =>
          account && navigate('CardsRechargeStepTwo', { card, account, amount: Number(amount), schedule })
        }
      >
        <CardBanner card={card} />
        <AccountPicker {...source} />
        {hasScheduleOperation && (
          <Fields>
            <ScheduleField
              name="schedule"
              headerTitle={intl.formatMessage({ id: 'cards.recharge.schedule' })}
              periods={periods}
              uniqueIsToday
            />
          </Fields>
        )}
        <InputAmountField
          name="amount"
          caption={intl.formatMessage({ id: 'transfers.input' })}
          currency={account?.currency}
        />
      </Step>
    </Preloader>
  )
}
