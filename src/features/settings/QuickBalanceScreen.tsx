/*
 * Lets the customer switch the balance shown before login on or off. The stored setting says
 * whether it is disabled, so it is inverted for display, and a pending request in asked takes
 * precedence over it.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { changeShowPreLoginBalance } from '@/features/access/setup/actions'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { useAttempt } from '@/ui/screen/useAttempt'
import SettingsHeader from './SettingsHeader'
import { DSettingsSwitchRow } from './SettingsSwitchRow'

export default function DSettingsAccounts() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const attempt = useAttempt()
  const userId = useAppSelector(state => state.session.user)
  // Without a session profile this is undefined, and the switch then shows as on.
  const isHidden = useAppSelector(state => getSessionProfile(state)?.settings.auth.disabled.balance)
  // The switch moves at once. When the bank has answered, it shows the stored choice again.
  const [asked, setAsked] = useState<boolean>()

  async function onQuickBalanceChange(showBalance: boolean) {
    // The test is against undefined because false is a request as well: a plain truth test would
    // let a second press through while switching off is still pending.
    if (asked !== undefined) return
    setAsked(showBalance)
    await attempt(dispatch(changeShowPreLoginBalance(userId, showBalance)))
    // Clearing any earlier would flip the switch back to the old value during the request. If the
    // balance was shown and the stored value is unchanged after attempt resolves, the switch goes
    // from off back to on.
    setAsked(undefined)
  }

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.accounts' })} onBackPress={goBack} />
      <ScrollView bounces={false}>
        <DSettingsSwitchRow
          testID="quickBalance"
          label={intl.formatMessage({ id: 'settings.accounts.quickBalance' })}
          message={intl.formatMessage({ id: 'settings.accounts.quickBalance.message' })}
          active={asked ?? !isHidden}
          onChange={onQuickBalanceChange}
        />
      </ScrollView>
    </>
  )
}
