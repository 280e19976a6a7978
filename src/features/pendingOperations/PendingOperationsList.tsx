import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { PendingOperation } from '@/api/records/pendingOperations'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import CheckBox from '@/ui/form/CheckBox'
import Switch from '@/ui/form/Switch'
import type { ScrollableListProps } from '@/ui/lists/ScrollableList'
import SelectableList from '@/ui/lists/SelectableList'
import PendingOperationsListItem from './PendingOperationsListItem'

type Props = Pick<ScrollableListProps<PendingOperation>, 'data' | 'onRefresh' | 'onEndReached'> & {
  /** The most that may be approved at once. */
  selectCount?: number
  onItemPress: (operation: PendingOperation) => void
  /** Gets the ticked ids in the list's order. */
  onSubmit: (ids: string[]) => void
}

function DPendingOperationsList({
  data,
  selectCount = 20,
  onRefresh,
  onEndReached,
  onItemPress,
  onSubmit,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const [selectable, setSelectable] = useState(false)
  const [ticks, setTicks] = useState<{ ids: string[]; selectAll?: boolean }>({ ids: [] })
  const listed = data.map(({ id }) => id)
  const selected = listed.filter(id => ticks.ids.includes(id))
  const first = listed.slice(0, selectCount)

  const renderOperation = useCallback(
    (operation: PendingOperation) => (
      <PendingOperationsListItem
        operation={operation}
        onPress={selectable ? undefined : () => onItemPress(operation)}
      />
    ),
    [selectable, onItemPress],
  )

  function approve() {
    setTicks({ ids: [] })
    onSubmit(selected)
  }

  return (
    <View style={style.list}>
      <View style={style.header}>
        {selectable && (
          <CheckBox
            testID="selectAll"
            size="sm"
            // A refresh may have brought operations that nobody has ticked.
            active={Boolean(ticks.selectAll) && first.every(id => selected.includes(id))}
            onPress={selectAll => setTicks({ ids: selectAll ? first : [], selectAll })}
          >
            <Text type="callout">
              {intl.formatMessage({ id: 'pendingOperations.list.select' }, { amount: first.length })}
            </Text>
          </CheckBox>
        )}
        <Switch
          testID="showSelect"
          label={intl.formatMessage({ id: 'pendingOperations.multipleSelection' })}
          active={selectable}
          onChange={setSelectable}
          style={style.switch}
        />
      </View>
      <SelectableList
        testID="pendingOperations"
        {...{ data, onRefresh, onEndReached, selected: ticks.ids }}
        renderItem={renderOperation}
        isSelectable={selectable}
        disabled={selected.length >= selectCount}
        onSelectionChange={ids => setTicks({ ids })}
        contentContainerStyle={style.rows}
      />
      {selectable && selected.length > 0 && (
        <Button testID="approvePendingOperations" onPress={approve} style={style.approve}>
          {intl.formatMessage({ id: 'pendingOperations.list.approve' }, { amount: selected.length })}
        </Button>
      )}
    </View>
  )
}
DPendingOperationsList.displayName = 'PendingOperations.List'

const styles = (theme: Theme) =>
  StyleSheet.create({
    list: { flex: 1, backgroundColor: theme.color('primary', 'lighter') },
    header: {
      flexDirection: 'row',
      flexWrap: hasLargeText() ? 'wrap' : 'nowrap',
      columnGap: spacings.sm,
      paddingHorizontal: spacings.sm,
      marginTop: spacings.xxs,
    },
    switch: { flexShrink: hasLargeText() ? 0 : 1, marginLeft: 'auto' },
    // The last row scrolls clear of the button.
    rows: { paddingBottom: 2 * spacings.xxl },
    approve: { position: 'absolute', left: spacings.md, right: spacings.md, bottom: spacings.sm },
  })

export default inject(DPendingOperationsList, styles)
