import { useIntl } from 'react-intl'
import type { BankContacts } from '@/api/records/contacts'
import { callNumber } from '@/features/documents/openLink'
import { getOpenAccountConditions } from '@/features/public/openAccount/actions'
import { useNavigation } from '@/navigation/hooks'
import { alerts } from '@/platform/alerts'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import FeatureToggle from '@/ui/base/FeatureToggle'
import { useAttempt } from '@/ui/screen/useAttempt'
import { Disclaimer } from './Disclaimer'

function findPhone({ contacts, types }: Partial<BankContacts>) {
  const phone = types?.find(({ type }) => type === 'phone')
  return phone && contacts?.[0]?.contacts?.find(({ type }) => type === phone.id)?.contact?.toString()
}

/** For who is no customer yet: a bank opens accounts in the application, or says where it does. */
export function OpenAccountOffer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const contacts = useAppSelector(state => state.bank.recoveryContacts)
  const bank = intl.formatMessage({ id: 'bank.name' })

  async function openAccount() {
    if (await attempt(dispatch(getOpenAccountConditions()))) navigate('OpenAccount')
  }

  function explain() {
    const phone = contacts && findPhone(contacts)?.replace(/\s/g, '')
    const call = phone
      ? [{ text: intl.formatMessage({ id: 'contact.call' }), onPress: () => dispatch(callNumber(phone)) }]
      : []
    alerts.show({
      title: intl.formatMessage({ id: 'auth.newAccount.title' }),
      message: intl.formatMessage({ id: 'auth.newAccount.message' }, { bank }),
      buttons: [{ text: intl.formatMessage({ id: 'app.cancel' }), style: 'cancel' }, ...call],
    })
  }

  return (
    <>
      <FeatureToggle featureKey="openBankAccountScreen">
        <Disclaimer bank={bank} onPress={openAccount} />
      </FeatureToggle>
      <FeatureToggle featureKey="openBankAccountAlert">
        <Disclaimer bank={bank} onPress={explain} />
      </FeatureToggle>
    </>
  )
}
