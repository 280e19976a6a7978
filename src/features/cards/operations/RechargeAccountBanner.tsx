/*
 * Shows the account that pays for an operation, with its number, currency, name and balance. The
 * balance isn't taken from the `account` passed in but looked up by its number through
 * `useBalance`.
 */
import { useIntl } from 'react-intl'
import type { DebitAccount } from '@/features/accounts/types'
import { useBalance } from '@/features/accounts/useBalance'
import { StyleSheet } from '@/theme/scaling'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import { shortenCurrencyValue } from '@/utils/formatters'

type Props = { account: DebitAccount; transparent?: boolean }

/** The account that pays. It ends in "to", which introduces the card's banner below it. */
export default function RechargeAccountBanner({ account, transparent }: Props) {
  const intl = useIntl()
  const balance = useBalance(account.number)
  // A balance that isn't known is left out, while 0 is a known one and is shown; a plain truth
  // test would lose it.
  return (
    <Banner transparent={transparent} style={styles.banner}>
      <FormGroup label={account.number} labelSideContent={<CurrencyBadge label={account.currency} />}>
        <Line beside={balance != null && <Text type="headline">{shortenCurrencyValue(balance, intl)}</Text>}>
          <Text type="callout">{account.name}</Text>
        </Line>
      </FormGroup>
      <Text type="captionsmall" color="dark-light">
        {intl.formatMessage({ id: 'app.to' }).toUpperCase()}
      </Text>
    </Banner>
  )
}

/**
 * Without padding at the bottom, the closing word stays close to the banner that follows.
 */
const styles = StyleSheet.create({ banner: { paddingBottom: 0 } })
