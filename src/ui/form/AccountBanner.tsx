import { useIntl } from 'react-intl'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import TouchableBanner from '@/ui/base/TouchableBanner'
import { shortenCurrencyValue } from '@/utils/formatters'
import FormGroup from './FormGroup'

type Props = {
  account: { name: string; number: string; currency: string; balance?: number }
  /** Says what the account is to the operation, such as "To". */
  caption?: string
  /** None where there is no other to choose. */
  onPress?: () => void
  last?: boolean
  style?: StyleProp<ViewStyle>
}

/** The account that an operation starts from, unless its caption says otherwise. */
export function DAccountBanner({ account, caption, onPress, last, style }: Props) {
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
        <View style={styles.row}>
          <Text type="callout" style={styles.name}>
            {name}
          </Text>
          {balance != null && <Text type="headline">{shortenCurrencyValue(balance, intl)}</Text>}
        </View>
      </FormGroup>
    </>
  )
  if (!onPress) return <Banner style={style}>{content}</Banner>
  return (
    <TouchableBanner testID="accountBanner" onPress={onPress} style={style}>
      {content}
    </TouchableBanner>
  )
}
DAccountBanner.displayName = 'Form.AccountBanner'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  name: { flex: 1 },
})

export default DAccountBanner
