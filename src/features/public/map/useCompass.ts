import { useEffect, useEffectEvent, useState } from 'react'
import { useIntl } from 'react-intl'
import { alerts } from '@/platform/alerts'
import { position } from '@/platform/position'
import type { Location } from '@/ui/map/region'

const limits = { maximumAge: 3000, timeout: 30_000 }

/** Follows the customer's own position while it is switched on. A failure is told, and switches it off. */
export function useCompass() {
  const intl = useIntl()
  const [compassActive, setCompassActive] = useState(false)
  const [currentUserLocation, setCurrentUserLocation] = useState<Location>()

  const handlePositioningError = useEffectEvent((isRefused: boolean) => {
    setCompassActive(false)
    const reason = isRefused && intl.formatMessage({ id: 'map.error.refused' })
    alerts.show({
      title: intl.formatMessage({ id: 'map.error.title' }),
      message: [intl.formatMessage({ id: 'map.error.message' }), reason].filter(Boolean).join(': '),
      buttons: [{ text: intl.formatMessage({ id: 'app.alert.ok' }) }],
    })
  })

  useEffect(() => {
    if (!compassActive) return
    // A request that is under way can't be called back, so its answer may come after the end.
    let isOver = false
    const stop = position.follow(
      {
        onPosition({ latitude, longitude }) {
          if (!isOver) setCurrentUserLocation({ lat: latitude, lng: longitude })
        },
        onError({ isRefused }) {
          if (!isOver) handlePositioningError(isRefused)
          isOver = true
        },
      },
      limits,
    )
    return () => {
      isOver = true
      stop()
      setCurrentUserLocation(undefined)
    }
  }, [compassActive])

  return { compassActive, setCompassActive, currentUserLocation }
}
