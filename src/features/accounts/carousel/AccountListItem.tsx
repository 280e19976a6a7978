import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { Numeric } from '@/api/records/money'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text, { type TextColor } from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import { formatAmount, listTexts, shortenCurrencyValue } from '@/utils/formatters'
import AccountBadge from './AccountBadge'
import AccountListItemName from './AccountListItemName'

type SlideAccount = { number: string; name?: string; currency: string; amount?: Numeric }

export type AccountListItemProps = {
  account: SlideAccount
  /** The legend under the amount. */
  label: string
  onPress?: () => void
  /** In place of the amount. */
  renderTitle?: (account: SlideAccount) => ReactNode
  /** A block stands under the carousel, so the amount is smaller. */
  hasSubsection?: boolean
  /** For a light background. */
  contrast?: boolean
  legendColor?: TextColor
}

function AccountListItem({
  account,
  label,
  onPress,
  renderTitle,
  hasSubsection,
  theme,
  contrast = theme.inkOnGradient === 'dark',
  legendColor = contrast ? 'dark-light' : 'white',
  style,
}: Themed<AccountListItemProps, typeof styles>) {
  const intl = useIntl()
  const balance = `${label}: ${formatAmount(account.amount, intl, account.currency)}`
  const frame = {
    testID: `account-${account.number}`,
    // The name and the currency stand in the header above the slides.
    'aria-label': renderTitle ? undefined : listTexts(account.name, balance, account.number),
    style: [style.slide, style.parent],
  }
  const content = (
    <>
      {renderTitle ? (
        renderTitle(account)
      ) : (
        <DAccountListItemBalance amount={account.amount} hasSubsection={hasSubsection} contrast={contrast} />
      )}
      <Text type="captionsmall" color={legendColor} align="center" style={style.legend}>
        {label.toUpperCase()}
      </Text>
      <AccountBadge accountNumber={account.number} />
    </>
  )

  return onPress ? (
    <Touchable.Opacity {...frame} activeOpacity={0.7} onPress={onPress}>
      {content}
    </Touchable.Opacity>
  ) : (
    <View {...frame} accessible role="group">
      {content}
    </View>
  )
}
AccountListItem.displayName = 'AccountListItem'

type BalanceProps = { amount?: Numeric; hasSubsection?: boolean; contrast?: boolean }

/** Without a currency, which the header's badge carries. */
export function DAccountListItemBalance({ amount, hasSubsection, contrast }: BalanceProps) {
  const intl = useIntl()
  return (
    <Text type={hasSubsection ? 'largetitle' : 'xlargetitle'} color={contrast ? 'dark' : 'white'} align="center">
      {shortenCurrencyValue(amount, intl)}
    </Text>
  )
}
DAccountListItemBalance.displayName = 'Account.List.Item.Balance'

const styles = () =>
  StyleSheet.create({
    slide: { alignItems: 'center', paddingVertical: spacings.xs, paddingHorizontal: spacings.lg },
    legend: { marginTop: spacings.xxs, marginBottom: spacings.sm, opacity: 0.85 },
  })

export default Object.assign(inject(AccountListItem, styles), { Name: AccountListItemName })
