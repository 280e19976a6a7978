import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { WithdrawalOrder } from '@/api/records/cardless'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card, { type CardType } from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatAmount } from '@/utils/formatters'
import Countdown from './Countdown'
import { statusText } from './statusText'

type Props = {
  item: WithdrawalOrder
  onPress: (order: WithdrawalOrder) => void
  onExpiration: () => void
  /** Set by the edition. */
  cardType?: CardType
}

export function DCardlessWithdrawalListItem({
  item,
  onPress,
  onExpiration,
  cardType,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  return (
    <Card
      testID={`withdrawal-${item.requestId}`}
      type={cardType}
      touch="opacity"
      onPress={() => onPress(item)}
      style={[style.card, style.parent]}
    >
      <View style={style.state}>
        {item.status === 'active' ? (
          <Countdown order={item} label={intl.formatMessage({ id: 'cardless.expiration' })} onDone={onExpiration} />
        ) : (
          <>
            <View style={style.row}>
              <Text type="caption" color="dark-light-solid">
                {intl.formatMessage({ id: 'cardless.status.inactive' })}
              </Text>
              <Icon name="lock" size="xxs" color="dark-light" />
            </View>
            <Text>{statusText(item, intl)}</Text>
          </>
        )}
      </View>
      <View style={style.figures}>
        <FormattedDate date={item.requestDate} color="dark-light-solid" />
        <View style={style.row}>
          <Text type="headline">{formatAmount(item.amount, intl)}</Text>
          <CurrencyBadge label={item.currency} />
        </View>
      </View>
    </Card>
  )
}
DCardlessWithdrawalListItem.displayName = 'CardlessWithdrawal.List.Item'

const styles = () =>
  StyleSheet.create({
    card: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacings.xs, padding: spacings.sm },
    state: { width: '40%', justifyContent: 'space-between', rowGap: spacings.xs },
    // Below the state where both don't fit on one line.
    figures: { flexGrow: 1, maxWidth: '100%', alignItems: 'flex-end', justifyContent: 'space-between' },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  })

export default inject(DCardlessWithdrawalListItem, styles)
