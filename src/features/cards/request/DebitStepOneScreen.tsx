import { useIntl } from 'react-intl'
import { object } from 'yup'
import NoAccounts from '@/features/accounts/NoAccounts'
import { useAccountTypeLoad } from '@/features/accounts/useAccountTypeLoad'
import { useDebitAccount } from '@/features/accounts/useDebitAccount'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import { Recap } from '@/ui/form/Recap'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import { requestDebitCard } from '../actions'
import CardNameRow from './CardNameRow'
import { ChoiceField, HolderNameField, useCardRequestFields } from './fields'

type Values = { holderName: string; delivery: string }

/** For prepaid cards too. */
export default function DCardsDebitStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const chosen = useParams<'RequestCarddebitStepOne'>()
  const { type, component, product, cardName } = chosen
  const fields = useCardRequestFields(chosen)
  const load = useAccountTypeLoad('current')
  const { account, picker } = useDebitAccount()
  usePreload('RequestCarddebitSummary', 'RequestCardStatus')

  function submit({ holderName, delivery }: Values) {
    const branch = fields.delivery.find(({ value }) => value === delivery)
    if (!account || !branch) return
    const params = { account, branch: branch.label, cardName, holderName, type }
    return dispatch(
      requestDebitCard(
        { account: account.number, branch: branch.value, holderName, component, product },
        {
          summary: { routeName: 'RequestCarddebitSummary', params },
          status: { routeName: 'RequestCardStatus', params },
        },
      ),
    )
  }

  return (
    <Preloader load={load} empty={!account && <NoAccounts />}>
      <Step<Values>
        title={intl.formatMessage({ id: 'cards.requestCard' })}
        step={1}
        maxSteps={2}
        initialValues={{ holderName: fields.holderName, delivery: fields.delivery[0]?.value ?? '' }}
        validationSchema={object({ holderName: fields.holderNameRule })}
        disableSubmit={fields.delivery.length === 0}
        onSubmit={submit}
      >
        <Recap>
          <CardNameRow cardName={cardName} />
        </Recap>
        {picker}
        <Fields>
          <HolderNameField />
          <ChoiceField name="delivery" options={fields.delivery} />
        </Fields>
      </Step>
    </Preloader>
  )
}
DCardsDebitStepOne.displayName = 'CardsDebit.StepOne'
