import { useIntl } from 'react-intl'
import type { StyleProp, ViewStyle } from 'react-native'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import TouchableBanner from '@/ui/base/TouchableBanner'
import { formatAmount, listTexts, shortenCurrencyValue } from '@/utils/formatters'
import FormGroup from './FormGroup'

type Props = {
  account: { name?: string; number: string; currency: string; balance?: number }
  /** Says what the account is to the operation, such as "To". */
  caption?: string
  /** None where there is no other to choose. */
  onPress?: () => void
  /** What it is chosen for, which a screen reader says where there is no caption. The source account, unless given. */
  label?: string
  last?: boolean
  style?: StyleProp<ViewStyle>
}

/** The account that an operation starts from, unless its caption says otherwise. */
export function DAccountBanner({ account, caption, label, onPress, last, style }: Props) {
  const intl = useIntl()
  const { name, number, currency, balance } = account
  const content = (
    <>
      {caption && (
        <Text type="captionsmall" color="dark-light">
          {caption.toUpperCase()}
        </Text>
      )}
      <FormGroup label={number} last={last} labelSideContent={<CurrencyBadge label={currency} />}>
        <Line beside={balance != null && <Text type="headline">{shortenCurrencyValue(balance, intl)}</Text>}>
          <Text type="callout">{name}</Text>
        </Line>
      </FormGroup>
    </>
  )
  if (!onPress) return <Banner style={style}>{content}</Banner>

  const purpose = caption ?? label ?? intl.formatMessage({ id: 'transfers.modal.debitAccount.header.title' })
  const amount = balance == null ? currency : formatAmount(balance, intl, currency)
  return (
    <TouchableBanner
      testID="accountBanner"
      aria-label={`${purpose}: ${listTexts(name, amount, number)}`}
      onPress={onPress}
      style={style}
    >
      {content}
    </TouchableBanner>
  )
}
DAccountBanner.displayName = 'Form.AccountBanner'

export default DAccountBanner
