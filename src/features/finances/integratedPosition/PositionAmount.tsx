/*
 * Writes one amount of the position, aligned to the right, with a currency code or an asterisk
 * after it, and the footnote that the asterisk refers to. The footnote is a component of its own,
 * so the caller has to place it wherever it passes `isOfficial`.
 */
import { useIntl } from 'react-intl'
import type { Numeric } from '@/api/records/money'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text, { type TextColor, type TextType } from '@/ui/base/Text'
import { formatAmount } from '@/utils/formatters'

type Props = {
  amount: Numeric
  currency?: string
  /** In the bank's official currency: a mark that points to the `OfficialNote` stands in place of the code. */
  isOfficial?: boolean
  type: TextType
  color?: TextColor
}

export function PositionAmount({ amount, currency, isOfficial, type, color }: Props) {
  const figure = formatAmount(amount, useIntl())
  // The space belongs to the code, so an amount without a currency ends with its last digit: -3
  // reads "-3.00".
  const code = currency ? <Text type="caption" color={color}>{` ${currency}`}</Text> : null
  return (
    <Text type={type} color={color} align="right" numberOfLines={0}>
      {figure}
      {isOfficial ? '*' : code}
    </Text>
  )
}

export function OfficialNote({ color = 'dark-light' }: { color?: TextColor }) {
  const intl = useIntl()
  return (
    <Text type="captionsmall" color={color} align="right" numberOfLines={2} style={styles.note}>
      {intl.formatMessage({ id: 'integratedPosition.official' })}
    </Text>
  )
}

const styles = StyleSheet.create({ note: { marginVertical: spacings.sm } })
