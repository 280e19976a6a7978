/*
 * Draws an account as a pressable tile, in two layers. The default export takes an id and reads
 * the record and its type from the store, while `AccountTile` takes the record itself and gets its
 * styles through `inject`. Either way a press hands over the whole record, not the id.
 */
import { useIntl } from 'react-intl'
import type { AccountType } from '@/api/records/accounts'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import { markedCurrent } from '@/ui/base/markedCurrent'
import Text from '@/ui/base/Text'
import { shortenCurrencyValue } from '@/utils/formatters'
import { getAccount, getAccountType } from './selectors'
import type { Account } from './types'

/**
 * What the caller decides about a tile, shared by both layers and passed from the outer to the
 * inner one unchanged.
 */
type Choice = { onPress: (account: Account) => void; selected?: boolean; showAccountType?: boolean }
type Props = Choice & { account: Account; accountType?: AccountType }

/**
 * Takes the balance where there is one, else `debtToEquity`. A balance of 0 counts, since only
 * null and undefined are passed over: a balance of null with a `debtToEquity` of 500 gives 500.
 */
function amountOf(account: Account) {
  if ('balance' in account && account.balance != null) return account.balance
  return 'debtToEquity' in account ? account.debtToEquity : undefined
}

/** An account as a tile of the picker. */
export function DSourceAccountListItem({
  account,
  accountType,
  onPress,
  selected,
  showAccountType,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const amount = amountOf(account)
  // Stays falsy unless the type is both asked for and known, and then the caption is the number
  // alone.
  const type = showAccountType && accountType && intl.formatMessage({ id: `account.${accountType}.description` })

  // Spreading a falsy `selected` adds no props, so only the selected tile is marked for assistive
  // technology. The amount is compared with null rather than tested for truth, which keeps a zero
  // on show.
  return (
    <Card
      touch="opacity"
      activeOpacity={0.5}
      testID={`account-${account.number}`}
      {...(selected && markedCurrent)}
      onPress={() => onPress(account)}
      style={[style.tile, style.parent]}
    >
      <Line beside={<CurrencyBadge label={account.currency} />}>
        <Text type="caption" color="dark-light" numberOfLines={2}>
          {type ? `${account.number} | ${type.toUpperCase()}` : account.number}
        </Text>
      </Line>
      <Line beside={amount != null && <Text type="headline">{shortenCurrencyValue(amount, intl)}</Text>}>
        <Text>{account.name}</Text>
      </Line>
    </Card>
  )
}
DSourceAccountListItem.displayName = 'Account.SourceAccount.List.Item'

/**
 * The styles depend on the props as well as the theme. The border is equally wide in both states,
 * so selecting a tile changes its colours without shifting its content.
 */
const styles = (theme: Theme, { selected }: Props) =>
  StyleSheet.create({
    tile: {
      rowGap: spacings.xs,
      padding: spacings.sm,
      borderWidth: 1,
      borderColor: selected ? theme.color() : theme.color('dark', 'lighter'),
      backgroundColor: selected ? theme.color('primary', 'lighter') : theme.color('white'),
    },
  })

export const AccountTile = inject(DSourceAccountListItem, styles)

/**
 * An id that the store does not know draws nothing, so a list may briefly hold numbers whose
 * records are gone.
 */
export default function SourceAccountListItem({ accountId, ...choice }: Choice & { accountId: string }) {
  const account = useAppSelector(state => getAccount(state, accountId))
  const accountType = useAppSelector(state => getAccountType(state, accountId))
  return account ? <AccountTile {...choice} {...{ account, accountType }} /> : null
}
