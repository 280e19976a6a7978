import { useIntl } from 'react-intl'
import { object } from 'yup'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import type { PickerItem } from '@/ui/form/Picker'
import { Recap } from '@/ui/form/Recap'
import Step from '@/ui/form/Step'
import { nameWithCode } from '@/utils/formatters'
import { requestCreditCard } from '../actions'
import CardNameRow from './CardNameRow'
import { ChoiceField, HolderNameField, useCardRequestFields } from './fields'

type Values = { holderName: string; delivery: string; payment: number; entity: string }

const nameOf = (code: string, options: PickerItem<string>[]) =>
  nameWithCode(options.find(({ value }) => value === code)?.label, code)

export default function DCardsCreditStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const chosen = useParams<'RequestCardcreditStepTwo'>()
  const { amount, account, component, product, cardName, maxLimit, type } = chosen
  const fields = useCardRequestFields(chosen)
  usePreload('RequestCardcreditSummary', 'RequestCardStatus')

  function submit({ holderName, delivery: branch, payment: paymentOption, entity }: Values) {
    const limit = Number(amount)
    const body = { limit, account: account.number, component, product, holderName, branch, paymentOption, entity }
    const names = { branch: nameOf(branch, fields.delivery), entity: nameOf(entity, fields.entity) }
    const params = { ...body, ...names, cardName, account, maxLimit, type }
    return dispatch(
      requestCreditCard(body, {
        summary: { routeName: 'RequestCardcreditSummary', params },
        status: { routeName: 'RequestCardStatus', params },
      }),
    )
  }

  return (
    <Step<Values>
      title={intl.formatMessage({ id: 'cards.requestCard' })}
      step={2}
      maxSteps={3}
      initialValues={{
        holderName: fields.holderName,
        delivery: fields.delivery[0]?.value ?? '',
        payment: fields.payment[0]?.value ?? 0,
        entity: fields.entity[0]?.value ?? '',
      }}
      validationSchema={object({ holderName: fields.holderNameRule })}
      disableSubmit={[fields.delivery, fields.payment, fields.entity].some(options => options.length === 0)}
      onSubmit={submit}
    >
      <Recap>
        <CardNameRow cardName={cardName} />
        <DebitAccountRow account={account} />
      </Recap>
      <Fields>
        <HolderNameField />
        <ChoiceField name="delivery" options={fields.delivery} />
        <ChoiceField name="payment" options={fields.payment} />
        <ChoiceField name="entity" options={fields.entity} />
      </Fields>
    </Step>
  )
}
DCardsCreditStepTwo.displayName = 'CardsCredit.StepTwo'
