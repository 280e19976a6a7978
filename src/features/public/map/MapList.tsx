/*
 * Lays a sliding panel over the map, with the chosen place's details on top and a list of the
 * other places below them. One animated value, shared by the sheet and the overlay, ties the
 * panel's position to the dimming behind it. The measured heights of the frame and of the details
 * give the offsets at which the sheet can rest, and the props pick one of them. Whether the list
 * is open is the caller's state: arrow, overlay and back button all ask for a change through
 * `onArrowPress`.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import { Animated, View } from 'react-native'
import type { MapMarker } from '@/api/records/branches'
import { clipped } from '@/navigation/views/clipped'
import { backButton } from '@/platform/backButton'
import { StyleSheet, screen } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import { outOfReach } from '@/ui/base/outOfReach'
import Text from '@/ui/base/Text'
import Overlay from '@/ui/map/Overlay'
import Sheet from '@/ui/map/Sheet'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import { DLocationDetails } from './LocationDetails'
import { LocationList } from './LocationList'

type Props = {
  currentLocation: MapMarker
  locations: readonly MapMarker[]
  isListOpen: boolean
  hideList: boolean
  onDetailsPress(): void
  onItemPress(marker: MapMarker): void
  onArrowPress(): void
}

/**
 * Indexes into the `snapPoints` of the sheet, whose order must match: the resting offset, 0 for
 * fully open, then the hidden offset.
 */
const [PEEK, OPEN, HIDDEN] = [0, 1, 2]

/** The panel over the map. At rest it shows only the selected place's name; opened, it dims the whole screen. */
export function DMapList(props: Props) {
  const { currentLocation, locations, isListOpen, hideList, onDetailsPress, onItemPress, onArrowPress } = props
  const intl = useIntl()
  // Made once in the initialiser, as a new value on a later render would cut the sheet and the
  // overlay loose from a running animation.
  const [valueY] = useState(() => new Animated.Value(screen.height))
  const [viewHeight, measureView] = useHeight(screen.height)
  const [headerHeight, measureHeader] = useHeight(0)
  const top = useHeaderHeight()
  // In a frame 700 high with details of 120 the panel rests 580 down, so that only the details
  // show. The floor of 1 keeps the overlay's range `[0, peekOffset]` rising even when the details
  // fill the frame.
  const peekOffset = Math.max(viewHeight - headerHeight, 1)
  // So deep that its shadow doesn't show either.
  const hiddenOffset = viewHeight + headerHeight
  const others = useMemo(() => locations.filter(({ id }) => id !== currentLocation.id), [locations, currentLocation])
  // Hiding counts only while the list is closed, as `snapIndex` puts an open list first.
  const atRest = hideList ? HIDDEN : PEEK

  // Lets the subscription below call the newest `onArrowPress` without having it as a dependency,
  // which would subscribe anew whenever the caller passes another function.
  const close = useEffectEvent(onArrowPress)
  useEffect(() => {
    if (!isListOpen) return
    // True says that the press is handled, so that back closes the list and doesn't leave the
    // screen. With the list closed nothing is subscribed here.
    return backButton.subscribe(() => {
      close()
      return true
    })
  }, [isListOpen])

  return (
    <>
      <Overlay
        invertOpacity
        animatedValue={valueY}
        inputRange={[0, peekOffset]}
        active={isListOpen}
        onOverlayPress={onArrowPress}
      />
      <View
        {...outOfReach(hideList)}
        onLayout={event => measureView(event.nativeEvent.layout.height)}
        style={[styles.frame, { top }, clipped]}
      >
        <Sheet animatedValue={valueY} snapPoints={[peekOffset, 0, hiddenOffset]} snapIndex={isListOpen ? OPEN : atRest}>
          <View style={styles.panel}>
            <DLocationDetails
              item={currentLocation}
              arrowFlip={isListOpen}
              onItemPress={onDetailsPress}
              onArrowPress={onArrowPress}
              setLocationHeaderHeight={measureHeader}
            />
            <Card {...outOfReach(!isListOpen)} style={styles.others}>
              <Text role="heading" type="captionsmall" color="dark-light-solid" style={styles.title}>
                {intl.formatMessage({ id: 'locations.other' }).toUpperCase()}
              </Text>
              <LocationList locations={others} onItemPress={onItemPress} />
            </Card>
          </View>
        </Sheet>
      </View>
    </>
  )
}
DMapList.displayName = 'Map.List'

/**
 * Pairs a height with a setter that ignores zero, so the last real measurement stays: 640 followed
 * by 0 leaves 640.
 */
function useHeight(initial: number) {
  const [height, setHeight] = useState(initial)
  // In a browser a covered screen has no height.
  const measure = (measured: number) => measured > 0 && setHeight(measured)
  return [height, measure] as const
}

/**
 * The frame covers everything below the header, so `box-none` is needed to let touches beside the
 * panel reach the map.
 */
const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFillObject, overflow: 'hidden', pointerEvents: 'box-none' },
  panel: { flex: 1, marginHorizontal: spacings.xs },
  others: { flex: 1, marginTop: spacings.xxs, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flexShrink: 0, margin: spacings.sm },
})
