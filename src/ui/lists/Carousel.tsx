import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import {
  Animated,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'
import { useIsFocused } from '@/navigation/hooks'
import { useApplicationSize } from '@/platform/applicationSize'
import { useReducedMotion } from '@/platform/useReducedMotion'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import { outOfReach } from '@/ui/base/outOfReach'
import { minimumTarget } from '@/ui/base/Touchable'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Button from '@/ui/buttons/Button'
import Pagination, { type PaginationColors } from './Pagination'
import { SnapScroll } from './snap/SnapScroll'

export type CarouselProps<Item> = Pick<ScrollViewProps, 'scrollEnabled' | 'keyboardDismissMode' | 'testID'> & {
  data: readonly Item[]
  renderItem(page: { item: Item; index: number }): ReactNode
  /** The page to show, at first and whenever it changes. */
  nextIndex?: number
  /** Another page is in place, other than by `nextIndex`. */
  onIndexChange?: (index: number) => void
  loop?: boolean
  autoplay?: boolean
  /** Milliseconds before the first interval begins. */
  autoplayDelay?: number
  autoplayInterval?: number
  showButtons?: boolean
  buttonLeft?: (enabled: boolean) => ReactNode
  buttonRight?: (enabled: boolean) => ReactNode
  showPagination?: boolean
  paginationFloat?: boolean
  paginationStyle?: PaginationColors
  /** The indicator stands on a dark background. */
  contrast?: boolean
  /** Without it the carousel is as wide as its place. */
  width?: number
  /** Below 1, the neighbours of a page show beside it. */
  itemWidthRatio?: number
  inactiveSlideScale?: number
  /** The carousel and its pages fill the height of their place. */
  useFlexContainer?: boolean
  subsection?: ReactNode
  itemStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

const chevron = (name: string) => (enabled: boolean) => (
  <Icon name={name} size="sm" color={enabled ? 'primary' : 'primary-light'} />
)

export function DCarousel<Item>({
  data,
  renderItem,
  nextIndex,
  onIndexChange,
  loop,
  autoplay,
  autoplayDelay = 2000,
  autoplayInterval = 4000,
  showButtons,
  buttonLeft = chevron('chevron-left'),
  buttonRight = chevron('chevron-right'),
  showPagination,
  paginationFloat,
  paginationStyle,
  contrast,
  width: fixedWidth,
  itemWidthRatio = 1,
  inactiveSlideScale = 1,
  useFlexContainer,
  subsection,
  itemStyle,
  style,
  theme: _,
  ...scrollProps
}: Themed<CarouselProps<Item>, typeof styles>) {
  const intl = useIntl()
  const reducedMotion = useReducedMotion()
  const isOnShow = useIsFocused()
  const applicationWidth = useApplicationSize().width
  const [measuredWidth, setMeasuredWidth] = useState<number>()
  const width = fixedWidth ?? measuredWidth ?? applicationWidth
  const pageWidth = width * itemWidthRatio

  const count = data.length
  const hasSeveral = count > 1
  const within = (index: number) => Math.max(0, Math.min(index, count - 1))
  const [wanted, setWanted] = useState(nextIndex ?? 0)
  const current = within(wanted)

  // A loop is a row with copies of its far ends at either side: from a copy it jumps, unseen, to the page itself.
  const copies = loop && hasSeveral ? (itemWidthRatio < 1 ? 2 : 1) : 0
  const slots = [...data.slice(count - copies), ...data, ...data.slice(0, copies)].map((item, slot) => ({
    item,
    place: slot - copies,
    index: (slot - copies + count) % count,
    offset: slot * pageWidth,
  }))

  const row = useRef<ScrollViewInstance>(null)
  const [scrollX] = useState(() => new Animated.Value((current + copies) * pageWidth))
  const [held, setHeld] = useState(false)

  // The page that the row was sent away from and has not left yet. A busy device lets it rest there first.
  const leaving = useRef<number>(undefined)

  function scrollTo(place: number, animated: boolean) {
    leaving.current = animated && place !== current ? current : undefined
    row.current?.scrollTo({ x: (place + copies) * pageWidth, animated: animated && !reducedMotion })
  }
  // Steady, because a browser reports a layout late, to the handler that it had then.
  const align = useSteadyCallback(() => scrollTo(current, false))

  function track(x: number) {
    scrollX.setValue(x)
    const place = x / pageWidth - copies
    if (leaving.current !== undefined && Math.abs(place - leaving.current) > 0.02) leaving.current = undefined
  }

  function hold(isHeld: boolean) {
    leaving.current = undefined
    setHeld(isHeld)
  }

  function arrive(index: number) {
    if (index === current) return
    onIndexChange?.(index)
    setWanted(index)
  }

  function goTo(place: number) {
    scrollTo(place, true)
    arrive(place % count)
  }

  function rest(stop: number) {
    const slot = slots[stop]
    if (!slot || slot.place === leaving.current) return
    if (slot.place !== slot.index) scrollTo(slot.index, false)
    arrive(slot.index)
  }

  const follow = useEffectEvent((index: number) => {
    setWanted(index)
    if (within(index) !== current) scrollTo(within(index), true)
  })
  useEffect(() => {
    if (nextIndex !== undefined) follow(nextIndex)
  }, [nextIndex])

  const hasAdvanced = useRef(false)
  const advance = useEffectEvent((place: number) => {
    hasAdvanced.current = true
    goTo(place)
  })
  const isPlaying = autoplay && hasSeveral && isOnShow && !held && !reducedMotion && (loop || current < count - 1)
  useEffect(() => {
    if (!isPlaying) return
    const timer = setTimeout(() => advance(current + 1), autoplayInterval + (hasAdvanced.current ? 0 : autoplayDelay))
    return () => clearTimeout(timer)
  }, [isPlaying, current, autoplayDelay, autoplayInterval])

  const shrink = (offset: number) =>
    scrollX.interpolate({
      inputRange: [offset - pageWidth, offset, offset + pageWidth],
      outputRange: [inactiveSlideScale, 1, inactiveSlideScale],
      extrapolate: 'clamp',
    })

  const button = (testID: 'previous' | 'next', place: number, draw: (enabled: boolean) => ReactNode) => {
    const enabled = place === within(place) && scrollProps.scrollEnabled !== false
    return (
      <Button
        type="link"
        testID={testID}
        aria-label={intl.formatMessage({ id: `app.${testID}` })}
        debouncePress={false}
        disabled={!enabled}
        onPress={() => goTo(place)}
        style={style.button}
      >
        {draw(enabled)}
      </Button>
    )
  }

  return (
    <View style={[style.carousel, useFlexContainer && style.fill, style.parent]}>
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // In a browser a covered screen has no width, and cannot be scrolled until it is back.
          if (layout.width === width) align()
          else if (layout.width > 0) setMeasuredWidth(layout.width)
        }}
        style={[useFlexContainer && style.fill, fixedWidth !== undefined && { width, alignSelf: 'center' }]}
      >
        <SnapScroll
          {...scrollProps}
          ref={row}
          role="group"
          aria-label={intl.formatMessage({ id: 'app.page' }, { page: current + 1, count: data.length })}
          stops={slots.map(({ offset }) => offset)}
          onRest={rest}
          onHold={hold}
          onScroll={({ nativeEvent }) => track(nativeEvent.contentOffset.x)}
          onContentSizeChange={align}
          alwaysBounceHorizontal={hasSeveral}
          contentContainerStyle={{ paddingHorizontal: (width - pageWidth) / 2 }}
        >
          {slots.map(({ item, index, place, offset }) => (
            <Animated.View
              key={place}
              {...outOfReach(place !== current)}
              style={[
                { width: pageWidth },
                inactiveSlideScale !== 1 && { transform: [{ scale: shrink(offset) }] },
                itemStyle,
              ]}
            >
              {renderItem({ item, index })}
            </Animated.View>
          ))}
        </SnapScroll>
        {showButtons && hasSeveral && (
          <View style={style.buttons}>
            {button('previous', current - 1, buttonLeft)}
            {button('next', current + 1, buttonRight)}
          </View>
        )}
      </View>
      {showPagination && hasSeveral && (
        <Pagination
          {...paginationStyle}
          length={count}
          activeIndex={current}
          float={paginationFloat}
          contrast={contrast}
          onSelect={goTo}
        />
      )}
      {subsection}
    </View>
  )
}
DCarousel.displayName = 'Carousel'
DCarousel.Pagination = Pagination

const styles = () =>
  StyleSheet.create({
    carousel: { alignSelf: 'stretch' },
    fill: { flex: 1 },
    buttons: {
      ...StyleSheet.absoluteFillObject,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacings.xs,
      pointerEvents: 'box-none',
    },
    button: { minWidth: minimumTarget, minHeight: minimumTarget },
  })

// The themed form would otherwise forget that `renderItem` gets the items of `data`.
const Carousel: <Item>(props: CarouselProps<Item>) => ReactNode = inject(DCarousel, styles)

export default Carousel
