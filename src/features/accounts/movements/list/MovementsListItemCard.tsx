import { View } from 'react-native'
import type { AccountMovement } from '@/api/records/movements'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Card, { type CardType } from '@/ui/base/Card'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Icon from '@/ui/base/Icon'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'

type Props = Pick<AccountMovement, 'id' | 'description' | 'date' | 'beneficiary'> & {
  /** Its label. */
  type?: string
  amount: string
  isCredit?: boolean
  isTransfer?: boolean
  isATM?: boolean
  /** The name of its icon. */
  category?: string
  cardType?: CardType
  onPress?: () => void
}

export function DMovementsListItemCard({
  id,
  type,
  description,
  date,
  amount,
  isCredit,
  isTransfer,
  isATM,
  category,
  beneficiary,
  cardType,
  onPress,
  theme,
  style,
}: Themed<Props, typeof styles>) {
  return (
    <Card
      testID={`movement-${id}`}
      type={cardType}
      touch={onPress && 'opacity'}
      activeOpacity={theme.opacity('primary')}
      onPress={onPress}
      style={[style.card, style.parent]}
    >
      <View style={style.row}>
        <Text type="caption" color="dark-light-solid">
          {type}
        </Text>
        {isATM && <Icon name="marker" size="xs" color="dark-light" />}
        <FormattedDate relative date={date} color="dark-light-solid" style={style.end} />
      </View>
      <Line
        beside={
          <Text type="headline" color={isCredit ? 'success' : 'dark'}>
            {amount}
          </Text>
        }
      >
        <View style={style.row}>
          {category ? <Icon name={category} size="sm" color="primary" /> : null}
          {isTransfer && beneficiary && (
            <FeatureToggle>
              <Avatar image={beneficiary.image} letter={beneficiary.name?.[0]} />
            </FeatureToggle>
          )}
          <Text type="callout" style={style.description}>
            {description}
          </Text>
        </View>
      </Line>
    </Card>
  )
}
DMovementsListItemCard.displayName = 'Movements.List.Item.Card'

const styles = () =>
  StyleSheet.create({
    card: { rowGap: spacings.xs, padding: spacings.sm },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
    description: { flexShrink: 1 },
    end: { marginLeft: 'auto' },
  })

export default inject(DMovementsListItemCard, styles)
