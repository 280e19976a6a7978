import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import { shortenCurrencyValue } from '@/utils/formatters'
import { updateDebitDailyLimit } from '../actions'
import { anyAmountRule } from '../operations/anyAmountRule'
import CardBanner from '../operations/CardBanner'
import { orderRoutes } from '../operations/operationRoutes'

export default function DCardsChangeDailyLimitStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, operation, currency } = useParams<'CardsChangeDailyLimitStepOne'>()
  const currentLimit = card.details?.currentLimit
  usePreload('CardsChangeDailyLimitSummary')

  function order(newLimit: number) {
    const summary = { routeName: 'CardsChangeDailyLimitSummary', params: { card, newLimit } } as const
    return dispatch(updateDebitDailyLimit(card.number, newLimit, orderRoutes(card, operation, summary)))
  }

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.dailyLimit' })}
      step={1}
      maxSteps={2}
      buttonLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
      initialValues={{ newLimit: currentLimit ?? 0 }}
      validationSchema={object({ newLimit: anyAmountRule(intl) })}
      onSubmit={({ newLimit }) => order(Number(newLimit))}
    >
      <CardBanner card={card} />
      <InputAmountField
        name="newLimit"
        {...(currentLimit !== undefined && {
          caption: intl.formatMessage(
            { id: 'cards.operations.dailyLimit.currentDailyLimit' },
            { currentLimit: shortenCurrencyValue(currentLimit, intl) },
          ),
          currency,
        })}
      />
    </Step>
  )
}
