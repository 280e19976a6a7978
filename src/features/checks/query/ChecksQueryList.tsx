import { useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CheckLot } from '@/api/records/checks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Switch from '@/ui/form/Switch'
import EmptyList from '@/ui/lists/EmptyList'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'

/** The cheques and, where any are blocked, a switch that hides those. */
export default function DChecksQueryList({ data, ListEmptyComponent, ...list }: ScrollableListProps<CheckLot>) {
  const intl = useIntl()
  const theme = useTheme()
  const [showBlocked, setShowBlocked] = useState(true)
  const listed = useMemo(() => data.filter(check => showBlocked || !check.blocked), [data, showBlocked])
  const filter = (
    <Switch
      testID="showBlocked"
      label={intl.formatMessage({ id: 'checks.query.filter.blocked' })}
      active={showBlocked}
      onChange={setShowBlocked}
      style={styles.filter}
    />
  )

  return (
    <ScrollableList
      {...list}
      testID="checks"
      data={listed}
      keyExtractor={check => check.id}
      // Those that there are may all be blocked, and hidden.
      ListEmptyComponent={data.length > 0 ? <EmptyList messageId="checks.query.empty" /> : ListEmptyComponent}
      ListHeaderComponent={data.some(check => check.blocked) ? filter : <View style={styles.spacer} />}
      showsVerticalScrollIndicator={false}
      refreshProps={{ tintColor: theme.color(theme.inkOnGradient) }}
    />
  )
}

const styles = StyleSheet.create({
  filter: { alignSelf: 'flex-end', marginHorizontal: spacings.sm, marginTop: spacings.xxs },
  spacer: { height: spacings.xs },
})
