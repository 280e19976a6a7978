import { useIntl } from 'react-intl'
import { object } from 'yup'
import NoAccounts from '@/features/accounts/NoAccounts'
import { useAccountTypeLoad } from '@/features/accounts/useAccountTypeLoad'
import { useDebitAccount } from '@/features/accounts/useDebitAccount'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import InputAmountField from '@/ui/form/InputAmountField'
import { Recap } from '@/ui/form/Recap'
import Step from '@/ui/form/Step'
import Preloader from '@/ui/screen/Preloader'
import CardNameRow from './CardNameRow'
import { formatLimit } from './catalogue'
import { creditLimitRule } from './fields'

export default function DCardsCreditStepOne() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const chosen = useParams<'RequestCardcreditStepOne'>()
  const { cardName, maxLimit } = chosen
  const load = useAccountTypeLoad('current')
  const { account, picker } = useDebitAccount()
  usePreload('RequestCardcreditStepTwo')

  return (
    <Preloader load={load} empty={!account && <NoAccounts />}>
      <Step
        title={intl.formatMessage({ id: 'cards.requestCard' })}
        step={1}
        maxSteps={3}
        initialValues={{ amount: '' }}
        validationSchema={object({ amount: creditLimitRule(chosen, intl) })}
        onSubmit={({ amount }) => account && navigate('RequestCardcreditStepTwo', { ...chosen, amount, account })}
      >
        <Recap>
          <CardNameRow cardName={cardName} />
        </Recap>
        {picker}
        <InputAmountField
          name="amount"
          submitOnDone
          caption={intl.formatMessage({ id: 'cards.requestCard.limitInput' })}
          currency={maxLimit ? `${formatLimit(maxLimit, intl)}\n${account?.currency ?? ''}` : undefined}
        />
      </Step>
    </Preloader>
  )
}
DCardsCreditStepOne.displayName = 'CardsCredit.StepOne'
