import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { Animated, StyleSheet } from 'react-native'
import LoaderIndicator from '@/ui/progress/LoaderIndicator'
import { InFront } from './InFront'
import { layers } from './layers'
import { useKeyLock } from './useKeyLock'
import { usePresence } from './usePresence'

/** Darkens the whole application, open modals included, and takes every touch while a request is in flight. */
export default function Loader({ requests }: { requests: readonly string[] }) {
  const intl = useIntl()
  const isBusy = requests.length > 0
  const { present, progress } = usePresence(isBusy, { duration: 200 })
  useKeyLock(present)
  useEffect(() => {
    layers.setBusy(isBusy)
    return () => layers.setBusy(false)
  }, [isBusy])
  if (!present) return null

  return (
    <InFront>
      <Animated.View
        testID="loader"
        accessible
        role="progressbar"
        aria-busy
        aria-label={intl.formatMessage({ id: 'app.loading' })}
        style={[styles.overlay, { opacity: progress }]}
      >
        <LoaderIndicator />
      </Animated.View>
    </InFront>
  )
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
})
