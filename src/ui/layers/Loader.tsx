import { type ComponentProps, useEffect } from 'react'
import { useIntl } from 'react-intl'
import { Animated } from '@/platform/Animated'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import LoaderIndicator from '@/ui/progress/LoaderIndicator'
import { presses } from '@/utils/presses'
import { busy } from './busy'
import { usePresence } from './usePresence'
import { usePressLock } from './usePressLock'
import { InFront } from './Window'

type Props = ComponentProps<typeof LoaderIndicator> & { requests: readonly string[] }

/** Darkens the whole application, open modals included, and takes every touch while a request is in flight. */
export default function Loader({ requests, ...colors }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  const label = intl.formatMessage({ id: 'app.loading' })
  const isBusy = requests.length > 0
  const { present, progress } = usePresence(isBusy, { duration: 200 })
  usePressLock(present)
  useEffect(() => {
    if (!isBusy) return
    busy.loaders += 1
    return () => {
      busy.loaders -= 1
    }
  }, [isBusy])
  if (!present) return null

  return (
    <InFront>
      <Animated.View
        testID="loader"
        accessible
        role="progressbar"
        aria-busy
        aria-label={label}
        onStartShouldSetResponder={presses.note}
        style={[styles.overlay, { opacity: progress }]}
      >
        <Announcement
          role="status"
          says={isBusy ? label : ''}
          style={[styles.plate, { backgroundColor: theme.color('white') }]}
        >
          <LoaderIndicator {...colors} />
        </Announcement>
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
  // Keeps the screen's own texts from showing between the turning bars.
  plate: { padding: spacings.sm, borderRadius: spacings.sm },
})
