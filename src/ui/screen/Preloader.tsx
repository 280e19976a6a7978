import { type ComponentProps, type ReactNode, useEffect, useLayoutEffect, useState } from 'react'
import { Animated, Platform, View } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { Inert } from '@/navigation/views/Inert'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import EmptyState from './EmptyState'
import Header from './Header'
import { useHeaderHeight } from './headerHeight'
import { IsCovered } from './IsCovered'
import { useOnEmptyState } from './Scene'
import { type Load, outcomeOf } from './useLoad'

type Props = {
  /** From `useLoad` or `usePagedList`. */
  load: Load
  /** Drawn instead of the children when the load has brought nothing: `ids.length === 0 && <EmptyState … />`. */
  empty?: ReactNode
  /** What a failure says, where the screen has words of its own for it. */
  unavailable?: Pick<ComponentProps<typeof EmptyState>, 'titleId' | 'messageId' | 'icon'>
  /** The first screen of a main tab has nowhere to go back to. */
  isRoot?: boolean
  children: ReactNode
}

/** Keeps a screen under a white cover until its load has ended: in data, in emptiness, or in a failure and a new try. */
export default function Preloader({ load, empty, unavailable, isRoot, children }: Props) {
  const theme = useTheme()
  const navigation = useNavigation()
  const onEmptyState = useOnEmptyState()
  const headerHeight = useHeaderHeight()
  const outcome = outcomeOf(load, Boolean(empty))
  const hasData = outcome === 'data'
  // A step that couldn't be brought up to date keeps what was typed in it.
  const isKept = hasData || outcome === 'waiting' || (outcome === 'failed' && load.isOutOfDate)

  useEffect(() => {
    if (!hasData) return onEmptyState()
  }, [hasData, onEmptyState])

  const willLast = load.isBarred && load.isRefused
  const failure = (
    <EmptyState
      titleId="load.failure.title"
      messageId="load.failure.message"
      {...unavailable}
      {...(willLast && { messageId: 'load.notPermitted' })}
    >
      {!willLast && <EmptyState.Link linkId="load.retry" onPress={load.reload} />}
    </EmptyState>
  )
  const back = <Header.Back size="xs" onPress={navigation.goBack} />

  return (
    <View style={styles.fill}>
      {isKept && (
        <Inert unless={hasData}>
          <IsCovered value={!hasData}>{children}</IsCovered>
        </Inert>
      )}
      {!hasData && outcome !== 'waiting' && (
        <View style={[styles.page, { backgroundColor: theme.color('common', 'white') }]}>
          {!isRoot && <Header headerLeft={back} />}
          <View style={[styles.fill, !isRoot && { paddingBottom: headerHeight }]}>
            {outcome === 'empty' ? empty : failure}
          </View>
        </View>
      )}
      <Cover isOn={outcome === 'waiting'} />
    </View>
  )
}

/** Is there at once, and fades away. */
function Cover({ isOn }: { isOn: boolean }) {
  const [opacity] = useState(() => new Animated.Value(Number(isOn)))
  const top = -useHeaderHeight()
  useLayoutEffect(() => {
    if (isOn) return opacity.setValue(1)
    const fade = Animated.timing(opacity, { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' })
    fade.start()
    return fade.stop
  }, [isOn, opacity])

  return (
    <Animated.View testID="cover" style={[styles.cover, { top, opacity, pointerEvents: isOn ? 'auto' : 'none' }]} />
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { ...StyleSheet.absoluteFillObject, zIndex: 200 },
  cover: { ...StyleSheet.absoluteFillObject, zIndex: 201, backgroundColor: 'white' },
})
