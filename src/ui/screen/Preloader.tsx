import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Platform, View } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import type { Params } from '@/navigation/types'
import { StyleSheet } from '@/theme/scaling'
import { HEIGHT } from './headerHeight'
import { useOnEmptyState } from './Scene'

type Props<Watched> = {
  /** What the screen waits for: usually a list of ids that each reply replaces. */
  watch: Watched
  /** Asked whenever `watch` is another value, until it has called `done` with whether there is anything to show. */
  waitFor: (previous: Watched, current: Watched, done: (loaded: boolean) => void) => void
  /** Drawn instead of the children when there is nothing to show. */
  empty?: ReactNode
  children: ReactNode
}

/** Keeps a screen under a white cover until its data has come. It decides once for as long as it lives. */
function Preloader<Watched>({ watch, waitFor, empty, children }: Props<Watched>) {
  const navigation = useNavigation()
  const onEmptyState = useOnEmptyState()
  const [loaded, setLoaded] = useState<boolean>()
  const [opacity] = useState(() => new Animated.Value(1))
  const previous = useRef(watch)

  const ask = useEffectEvent((current: Watched) => {
    if (loaded === undefined && current !== previous.current) {
      waitFor(previous.current, current, outcome => setLoaded(decided => decided ?? outcome))
    }
    previous.current = current
  })
  useEffect(() => ask(watch), [watch])

  useEffect(() => {
    if (loaded === undefined) return
    navigation.setParams({ renderHeader: loaded })
    if (!loaded) onEmptyState()
    Animated.timing(opacity, { toValue: 0, useNativeDriver: Platform.OS !== 'web' }).start()
  }, [loaded, navigation, onEmptyState, opacity])

  return (
    <View style={styles.fill}>
      <View aria-hidden={loaded === undefined} style={styles.fill}>
        {loaded === false ? empty : children}
      </View>
      <Animated.View style={[styles.cover, { opacity }]} />
    </View>
  )
}

/** For the route's `header`: shows it only once the screen has something to show. */
const header = (element: ReactNode) => (params: Params) => (params.renderHeader ? element : null)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFillObject,
    top: -HEIGHT,
    zIndex: 201,
    backgroundColor: 'white',
    pointerEvents: 'none',
  },
})

export default Object.assign(Preloader, { header })
