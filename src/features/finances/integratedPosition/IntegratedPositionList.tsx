import { View } from 'react-native'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Icon from '@/ui/base/Icon'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import { minimumTarget } from '@/ui/base/Touchable'
import Collapse from '@/ui/lists/Collapse'
import EmptyList from '@/ui/lists/EmptyList'
import SimpleList from '@/ui/lists/SimpleList'
import { OfficialNote, PositionAmount } from './PositionAmount'
import { getGroups } from './selectors'
import type { Group } from './types'

/** The groups of one type, each with its accounts. */
export default function DIntegratedPositionList() {
  const theme = useTheme()
  const { type } = useParams<'IntegratedAssets' | 'IntegratedLiabilities' | 'IntegratedOther'>()
  const groups = useAppSelector(state => getGroups(state, type))

  return (
    <SimpleList
      data={groups}
      renderItem={(group, _, index) => <DIntegratedPositionListItem key={`${index} ${group.id}`} item={group} />}
      ListEmptyComponent={<EmptyList messageId={`integratedPosition.empty.${type}`} />}
      ListFooterComponent={groups.some(({ total }) => total) && <OfficialNote />}
      alwaysBounceVertical={false}
      style={{ backgroundColor: theme.color('common', 'white') }}
      contentContainerStyle={styles.list}
    />
  )
}
DIntegratedPositionList.displayName = 'IntegratedPosition.List'

function DIntegratedPositionListItem({ item: { id, name, total, accounts } }: { item: Group }) {
  const header = <DIntegratedPositionListItemHeader name={name} total={total} />
  const rows = accounts.map((account, index) => (
    <Line
      // biome-ignore lint/suspicious/noArrayIndexKey: two accounts may bear the same product's name
      key={index}
      beside={<PositionAmount amount={account.amount} currency={account.currency} type="callout" />}
      style={styles.account}
    >
      <Text type="callout" color="primary">
        {account.name}
      </Text>
    </Line>
  ))

  return (
    <View>
      <View style={styles.group}>
        {total && accounts.length > 0 ? (
          <Collapse
            testID={`group-${id}`}
            header={header}
            content={rows}
            openIcon={<Icon name="chevron-down" color="primary" size="xxs" />}
            closeIcon={<Icon name="chevron-up" color="primary" size="xxs" />}
          />
        ) : (
          <>
            {header}
            {rows}
          </>
        )}
      </View>
      <Divider />
    </View>
  )
}
DIntegratedPositionListItem.displayName = 'IntegratedPosition.List.Item'

function DIntegratedPositionListItemHeader({ name, total }: Pick<Group, 'name' | 'total'>) {
  return (
    <Line beside={total ? <PositionAmount amount={total} isOfficial type="headline" /> : null} style={styles.header}>
      <Text type="captionsmall" color="dark-light" numberOfLines={2}>
        {name.toUpperCase()}
      </Text>
    </Line>
  )
}
DIntegratedPositionListItemHeader.displayName = 'IntegratedPosition.List.Header'

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacings.md },
  group: { paddingVertical: spacings.xs },
  header: { minHeight: minimumTarget },
  account: { paddingVertical: spacings.xs },
})
