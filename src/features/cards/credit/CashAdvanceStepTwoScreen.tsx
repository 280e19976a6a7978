/*
 * Takes an optional description for a cash advance and sends the order, as step two of three. The
 * card and the numeric amount arrive as route parameters, and the description comes from this
 * form. The summary route is built before the request and handed over inside the action, so the
 * screen doesn't navigate by itself.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import Banner from '@/ui/base/Banner'
import FormOptional from '@/ui/form/FormOptional'
import InputField from '@/ui/form/InputField'
import Step from '@/ui/form/Step'
import { formatAmount } from '@/utils/formatters'
import { requestCashAdvance } from '../actions'
import CardBanner from '../operations/CardBanner'
import OperationRows from '../operations/OperationRows'
import { orderRoutes } from '../operations/operationRoutes'

/**
 * Shared by the input's limit and the note that announces it, so that the two can't disagree.
 */
const MAX_LENGTH = 100

export default function DCardsCashAdvanceStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, amount } = useParams<'CardsCashAdvanceStepTwo'>()
  const label = intl.formatMessage({ id: 'cards.cash-advance.description' })
  usePreload('CardsCashAdvanceSummary')

  // An untouched description arrives as an empty string, not as undefined. The result of the
  // dispatch is returned so that it reaches `Step` through onSubmit.
  function order(description: string) {
    // `as const` keeps the route name a literal type. Without it, this separately declared object
    // would have a plain string there, no longer tied to one route.
    const summary = { routeName: 'CardsCashAdvanceSummary', params: { card, amount, description } } as const
    return dispatch(requestCashAdvance(card.number, amount, description, orderRoutes(card, 'cash-advance', summary)))
  }

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.cash-advance' })}
      step={2}
      maxSteps={3}
      initialValues={{ hasOptional: false, description: '' }}
      onSubmit={({ description }) => order(description)}
    >
      {({ values, setFieldValue }) => (
        <>
          <CardBanner card={card} />
          <Banner>
            <OperationRows rows={[[{ labelId: 'app.amount', value: formatAmount(amount, intl) }]]} />
          </Banner>
          {/* Unlike `Optional`, this keeps its text when it is closed, and the text is sent. */}
          <FormOptional
            label={label}
            isOpen={values.hasOptional}
            onOptionalChange={isOpen => setFieldValue('hasOptional', isOpen)}
          >
            <InputField
              name="description"
              label={label}
              maxLength={MAX_LENGTH}
              note={intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length: MAX_LENGTH })}
            />
          </FormOptional>
        </>
      )}
    </Step>
  )
}
