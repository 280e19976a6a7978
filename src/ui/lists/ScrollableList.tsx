import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react'
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  Platform,
  RefreshControl,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Cell, { RowLook } from './Cell'
import { dismissingKeyboard } from './dismissingKeyboard'
import ListFailure from './ListFailure'

type Own<Row> = {
  data: readonly Row[]
  keyExtractor: (row: Row, index: number) => string
  /** While this stays the same function, a row is redrawn only when its record changes. */
  renderItem: (row: { item: Row; index: number }) => ReactNode
  infiniteScroll?: boolean
  /** Gives the request for the next page or, when that can't be followed, its offset or `true`. Nothing without one. */
  onEndReached?: () => Promise<unknown> | string | boolean | undefined
  /** The indicator shows until the request that this gives has ended. Without one, until other rows have come. */
  onRefresh?: () => unknown
  refreshProps?: Omit<RefreshControlProps, 'refreshing'>
  ListFooterComponent?: ReactNode
  listReference?: Ref<FlatList<Row>>
  itemStyle?: StyleProp<ViewStyle>
  /** What `renderItem` reads beside the record: a change draws all rows again. */
  extraData?: unknown
}

/** A cell holds one row and nothing else. */
type Undrawn = 'ItemSeparatorComponent' | 'numColumns' | 'horizontal' | 'inverted'

type Fixed = Undrawn | 'initialNumToRender' | 'onLayout' | 'onContentSizeChange'

export type ScrollableListProps<Row> = Own<Row> & Omit<FlatListProps<Row>, keyof Own<Row> | Fixed>

const FIRST_ROWS = 10
/** The next page is asked for when less than this part of a screen is left. */
const MARGIN = 0.5

/** A long list: only the rows near the screen are mounted. `usePagedList` gives most of its props. */
export default function ScrollableList<Row>({
  renderItem,
  itemStyle,
  extraData,
  infiniteScroll,
  onEndReached,
  refreshProps,
  onRefresh = refreshProps?.onRefresh,
  progressViewOffset = 0,
  ListFooterComponent,
  listReference,
  onScroll,
  ...props
}: ScrollableListProps<Row>) {
  const [isRefresh, setRefresh] = useState(false)
  const [outdated, setOutdated] = useState<readonly Row[]>()
  if (outdated && outdated !== props.data) setOutdated(undefined)
  const look = useMemo(() => ({ renderItem, itemStyle, extraData }), [renderItem, itemStyle, extraData])
  const nextPage = useRef<NextPageHandle>(null)
  const height = useRef(0)
  const reachEnd = () => infiniteScroll && nextPage.current?.reach()

  function refresh() {
    const request = onRefresh?.()
    if (!(request instanceof Promise)) return setOutdated(props.data)
    setRefresh(true)
    const end = () => setRefresh(false)
    request.then(end, end)
  }

  return (
    <RowLook value={look}>
      <FlatList
        initialNumToRender={FIRST_ROWS}
        // Two screens of rows at either side, drawn a few in each frame: a larger batch holds one up on a slow phone.
        windowSize={5}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        removeClippedSubviews={Platform.OS !== 'web'}
        {...dismissingKeyboard(onScroll)}
        {...props}
        ref={listReference}
        CellRendererComponent={Cell}
        // The cells draw their rows themselves.
        renderItem={() => null}
        refreshControl={
          onRefresh && (
            <RefreshControl
              progressViewOffset={progressViewOffset}
              {...refreshProps}
              refreshing={isRefresh || Boolean(outdated)}
              onRefresh={refresh}
            />
          )
        }
        onEndReachedThreshold={MARGIN}
        onEndReached={reachEnd}
        onLayout={({ nativeEvent: { layout } }) => {
          height.current = layout.height
        }}
        // A list that is drawn at once tells of no end before it is scrolled, for which its rows may be too few.
        onContentSizeChange={(_, length) => {
          if (props.data.length <= FIRST_ROWS && length <= height.current * (1 + MARGIN)) reachEnd()
        }}
        ListFooterComponent={
          <>
            <NextPage ref={nextPage} rows={props.data} request={onEndReached} />
            {ListFooterComponent}
          </>
        }
      />
    </RowLook>
  )
}
ScrollableList.displayName = 'List.ScrollableList'

type NextPageHandle = { reach: () => void }
type NextPageProps = { rows: unknown; request: Own<unknown>['onEndReached']; ref: Ref<NextPageHandle> }

/** The wait for a next page, and its failure. They belong to the rows that it would follow. */
function NextPage({ rows, request, ref }: NextPageProps) {
  const theme = useTheme()
  const [next, setNext] = useState<{ rows: unknown; status: 'waiting' | 'failed' }>()
  // The end may be told twice before the first wait has been drawn.
  const latest = useRef(next)

  function follow(now: typeof next) {
    latest.current = now
    setNext(now)
  }

  const ask = useSteadyCallback(() => {
    const page = request?.()
    const waiting = page ? ({ rows, status: 'waiting' } as const) : undefined
    const end = (outcome?: typeof next) => latest.current === waiting && follow(outcome)
    follow(waiting)
    if (page instanceof Promise) {
      page.then(
        () => end(),
        () => end({ rows, status: 'failed' }),
      )
    }
  })

  useEffect(() => {
    // Rows that are replaced wait for nothing any more, also when they come back.
    if (latest.current && latest.current.rows !== rows) follow(undefined)
  })

  useImperativeHandle(ref, () => ({ reach: () => latest.current?.rows === rows || ask() }))

  const status = next?.rows === rows ? next?.status : undefined

  if (status === 'failed') return <ListFailure messageId="load.failure.nextPage" load={{ reload: ask }} />
  return status && <ActivityIndicator testID="nextPage" color={theme.color()} style={styles.spinner} />
}

const styles = StyleSheet.create({ spinner: { margin: spacings.xs } })
