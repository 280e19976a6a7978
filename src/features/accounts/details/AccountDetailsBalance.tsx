/*
 * Shows the balances of an account: the main ones as rows, the pending ones inside a collapsible
 * part, then the chart if there is a history. A share button follows if the details carry a report
 * link. It keeps no state of its own, and the kinds of balance and their order are props with
 * defaults.
 */
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { OperationLink } from '@/api/requestAction'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Collapse from '@/ui/lists/Collapse'
import type { AccountBalanceType } from '@/utils/businessConstants'
import { formatAmount } from '@/utils/formatters'
import type { Account } from '../types'
import AccountChart from './AccountChart'
import DetailRows from './DetailRows'

type Props = {
  /**
   * Both fields may be missing. An empty account still draws its rows, with a dash for each value.
   */
  account: Pick<Account<'current'>, 'details' | 'balanceReport'>
  balanceOrder?: readonly AccountBalanceType[]
  pendingBalanceOrder?: readonly AccountBalanceType[]
  /**
   * Called with the link from the details, so it is never called without one.
   */
  onSharePress: (report: OperationLink) => void
  /** For a light background. */
  contrast?: boolean
}

/**
 * Unless the caller sets `contrast`, it follows the theme: dark ink on the gradient means that the
 * background is light.
 */
export function DAccountDetailsBalance({
  account: { details, balanceReport },
  balanceOrder = ['accounting', 'available', 'authorized'],
  pendingBalanceOrder = ['pendingDebit', 'pendingCredit', 'overdraftLimit'],
  onSharePress,
  theme,
  contrast = theme.inkOnGradient === 'dark',
}: Themed<Props>) {
  const intl = useIntl()
  const color = contrast ? 'dark' : 'white'
  const report = details?.report
  // A kind names both the message and the field of the details, so 'available' reads
  // `details.available` under `accounts.balances.available`. Without details the value stays
  // undefined and isn't formatted, which leaves the dash to `DetailRows`.
  const rowsOf = (kinds: readonly AccountBalanceType[]) =>
    kinds.map(kind => ({
      labelId: `accounts.balances.${kind}` as const,
      value: details && formatAmount(details[kind], intl),
    }))
  // Makes both icons of the collapsible part, so they differ in nothing but their direction.
  const chevron = (name: string) => <Icon name={name} size="xs" color={contrast ? 'dark-light' : 'white'} />

  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <View style={styles.balances}>
        <DetailRows rows={rowsOf(balanceOrder)} details={details} contrast={contrast} />
        <Collapse
          testID="pendingBalances"
          header={
            <Text type="captionsmall" color={color} style={styles.dimmed}>
              {intl.formatMessage({ id: 'accounts.balances.pending' }).toUpperCase()}
            </Text>
          }
          openIcon={chevron('chevron-down')}
          closeIcon={chevron('chevron-up')}
          content={<DetailRows rows={rowsOf(pendingBalanceOrder)} details={details} contrast={contrast} noDivider />}
        />
        {balanceReport && <AccountChart data={balanceReport} />}
      </View>
      {report && (
        <IconButton
          testID="share"
          name="share"
          size="md"
          color={color}
          label={intl.formatMessage({ id: 'app.share' })}
          onPress={() => onSharePress(report)}
        />
      )}
    </ScrollView>
  )
}
DAccountDetailsBalance.displayName = 'AccountDetailsBalance'

/**
 * The page grows to fill the screen and the balances take the free height, which keeps the share
 * button at the bottom when the content is short.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spacings.md, paddingTop: spacings.sm },
  balances: { flexGrow: 1 },
  dimmed: { opacity: 0.85 },
})

export default inject(DAccountDetailsBalance)
