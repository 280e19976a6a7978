import { type ReactNode, type Ref, useMemo, useState } from 'react'
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  Platform,
  RefreshControl,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { dismissingKeyboard } from './dismissingKeyboard'
import ListFailure from './ListFailure'

type Own<Row> = {
  data: readonly Row[]
  keyExtractor: (row: Row, index: number) => string
  /** While this stays the same function, a row is redrawn only when its record changes. */
  renderItem: (row: { item: Row; index: number }) => ReactNode
  infiniteScroll?: boolean
  /** Gives the request for the next page, or nothing when there is none. */
  onEndReached?: () => Promise<unknown> | undefined
  /** The indicator shows until this has ended. */
  onRefresh?: () => Promise<unknown>
  refreshProps?: Omit<RefreshControlProps, 'refreshing' | 'onRefresh'>
  ListFooterComponent?: ReactNode
  listReference?: Ref<FlatList<Row>>
  itemStyle?: StyleProp<ViewStyle>
}

export type ScrollableListProps<Row> = Own<Row> & Omit<FlatListProps<Row>, keyof Own<Row>>

type CellProps<Row> = { item: Row; index: number } & Pick<Own<Row>, 'renderItem' | 'itemStyle'>

function Cell<Row>({ item, index, renderItem, itemStyle }: CellProps<Row>) {
  const row = useMemo(() => renderItem({ item, index }), [renderItem, item, index])
  return <View style={[styles.row, itemStyle]}>{row}</View>
}

/** A long list: only the rows near the screen are mounted. `usePagedList` gives most of its props. */
export default function ScrollableList<Row>({
  renderItem,
  itemStyle,
  infiniteScroll,
  onEndReached,
  onRefresh,
  refreshProps,
  progressViewOffset = 0,
  ListFooterComponent,
  listReference,
  onScroll,
  ...props
}: ScrollableListProps<Row>) {
  const theme = useTheme()
  const [isRefresh, setRefresh] = useState(false)
  const next = useNextPage(props.data, onEndReached)

  function refresh() {
    setRefresh(true)
    const end = () => setRefresh(false)
    onRefresh?.().then(end, end)
  }

  return (
    <FlatList
      // Three screens of rows at either side, drawn a few at a time: a larger batch holds up a frame on a slow phone.
      windowSize={7}
      maxToRenderPerBatch={4}
      removeClippedSubviews={Platform.OS !== 'web'}
      {...dismissingKeyboard(onScroll)}
      {...props}
      ref={listReference}
      renderItem={({ item, index }) => <Cell {...{ item, index, renderItem, itemStyle }} />}
      refreshControl={
        onRefresh && (
          <RefreshControl
            progressViewOffset={progressViewOffset}
            {...refreshProps}
            refreshing={isRefresh}
            onRefresh={refresh}
          />
        )
      }
      onEndReachedThreshold={0.5}
      onEndReached={() => infiniteScroll && !next.status && next.ask()}
      ListFooterComponent={
        <>
          {next.status === 'waiting' && (
            <ActivityIndicator testID="nextPage" color={theme.color()} style={styles.spinner} />
          )}
          {next.status === 'failed' && <ListFailure messageId="load.failure.nextPage" onRetry={next.ask} />}
          {ListFooterComponent}
        </>
      }
    />
  )
}
ScrollableList.displayName = 'List.ScrollableList'

/** The wait for a next page, and its failure, belong to the rows that it would follow. */
function useNextPage(rows: unknown, request: Own<unknown>['onEndReached']) {
  const [next, setNext] = useState<{ rows: unknown; status: 'waiting' | 'failed' }>()

  const ask = useSteadyCallback(() => {
    const page = request?.()
    const waiting = page && ({ rows, status: 'waiting' } as const)
    const end = (outcome?: typeof next) => setNext(now => (now === waiting ? outcome : now))
    setNext(waiting)
    page?.then(
      () => end(),
      () => end({ rows, status: 'failed' }),
    )
  })

  return { status: next?.rows === rows ? next?.status : undefined, ask }
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacings.xxs, paddingHorizontal: spacings.xs },
  spinner: { margin: spacings.xs },
})
