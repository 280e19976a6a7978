import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CheckLot } from '@/api/records/checks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card, { type CardType } from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import { isLot, renderLotRange } from '../checkNumbers'
import Lock from './Lock'

type Props = { check: CheckLot; cardType?: CardType; onPress: () => void }

function DChecksQueryListItem({ check, cardType, onPress }: Themed<Props>) {
  const intl = useIntl()
  return (
    <Card testID={`check-${check.id}`} type={cardType} touch="opacity" onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <Text type="caption" color="dark-light-solid">
          {intl.formatMessage({ id: isLot(check.number) ? 'checks.query.lot' : 'checks.query.check' })}
        </Text>
        {check.blocked && <Lock />}
        <Text type="caption" color="dark-light-solid" style={styles.end}>
          {intl.formatMessage({ id: 'checks.query.validity' })}
        </Text>
      </View>
      <View style={styles.row}>
        <Text type="callout" numberOfLines={0} style={styles.range}>
          {renderLotRange(check.number)}
        </Text>
        <Text type="callout">{check.validity || '-'}</Text>
      </View>
    </Card>
  )
}
DChecksQueryListItem.displayName = 'Checks.ChecksQuery.List.Item'

const styles = StyleSheet.create({
  card: { rowGap: spacings.xs, padding: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  range: { flex: 1 },
  end: { marginLeft: 'auto' },
})

export default inject(DChecksQueryListItem)
