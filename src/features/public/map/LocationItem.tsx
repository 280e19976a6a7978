/*
 * Shows a place as two stacked texts, its name and below that its street beside a marker icon. A
 * name or street that is missing or empty becomes a dash, so a row keeps both texts whatever the
 * data lacks.
 */
import { View } from 'react-native'
import type { MapMarker } from '@/api/records/branches'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'

export function LocationItem({ name, address }: Pick<MapMarker, 'name'> & { address?: string }) {
  return (
    <View style={styles.item}>
      <Text type="bodybold" numberOfLines={2}>
        {name || '-'}
      </Text>
      <View style={styles.address}>
        <Icon name="marker" size="xxs" color="dark-light" />
        <Text type="caption" numberOfLines={2} style={styles.street}>
          {address || '-'}
        </Text>
      </View>
    </View>
  )
}
LocationItem.displayName = 'Location.Item'

const styles = StyleSheet.create({
  item: { rowGap: spacings.xxs },
  address: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xxs },
  street: { flex: 1 },
})
