/*
 * Draws the bar of a tab navigator, either as a row at the bottom or as a strip with a sliding
 * indicator at the top. The position picks the bar, and both hand the tabs to `TabButtons`, which
 * calls the icon and label renderers of each tab's config. Which tab is active comes in with
 * `tabs`, and a press goes straight to the tab's own handler, so no selection is kept here. The
 * top strip places its indicator from measured widths, which are 0 until the first layout.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Keyboard, Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { TabBarProps } from '@/navigation/tabs'
import { Animated } from '@/platform/Animated'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

export type TabBarOptions = {
  /** At the top, dark lines for a light ground, as an edition's gradient may be; at the bottom, a bar in its colour. */
  dark?: boolean
  /** A line above the white bottom bar. */
  border?: boolean
  upperCaseLabel?: boolean
  /** The top strip scrolls sideways; `tabStyle` then gives the tabs their width. */
  scrollEnabled?: boolean
  /**
   * Applied after the bar's own tab styles, so it wins over them.
   */
  tabStyle?: StyleProp<ViewStyle>
}

type Props = Themed<TabBarProps & TabBarOptions & { tabBarPosition?: 'top' | 'bottom' }>

export function DPrimary({ tabBarPosition = 'bottom', ...props }: Props) {
  return tabBarPosition === 'bottom' ? <BottomBar {...props} /> : <TopBar {...props} />
}
DPrimary.displayName = 'Primary'

function BottomBar({ theme, dark, border, ...props }: Props) {
  const paddingBottom = useSafeAreaInsets().bottom
  // Has to stay below both hooks, which must run on each render. Giving null frees the bar's whole
  // height, the bottom inset included.
  if (useKeyboardCoversBar()) return null

  const backgroundColor = dark ? theme.gradient('primary').end : theme.color('common', 'white')
  // Without a visible line the border takes the bar's own colour rather than no width, so the
  // height stays the same. `border` has no effect on a dark bar.
  const borderTopColor = border && !dark ? theme.color('dark', 'main', 'secondary') : backgroundColor
  return (
    <View role="tablist" style={[styles.bottomBar, { backgroundColor, borderTopColor, paddingBottom }]}>
      <TabButtons {...props} tabStyle={[styles.bottomTab, props.tabStyle]} />
    </View>
  )
}

/** Android lifts the bar above its keyboard, where it would take the room of the form. */
function useKeyboardCoversBar() {
  const [isOpen, setOpen] = useState(false)
  useEffect(() => {
    // On other systems nothing is subscribed, so `isOpen` stays false and the bar stays.
    if (Platform.OS !== 'android') return
    const shown = Keyboard.addListener('keyboardDidShow', () => setOpen(true))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setOpen(false))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return isOpen
}

/**
 * An explicit `dark`, even false, wins over the edition's ink.
 */
function TopBar({ theme, dark = theme.inkOnGradient === 'dark', progress, scrollEnabled = false, ...props }: Props) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const [visibleWidth, setVisibleWidth] = useState(0)
  const [stripWidth, setStripWidth] = useState(0)
  // Takes the tabs to be equally wide: three in a strip of 360 give 120 each. A `tabStyle` that
  // made them uneven would put the indicator out of place.
  const tabWidth = stripWidth / props.tabs.length
  const index = props.tabs.findIndex(tab => tab.isActive)

  useEffect(() => {
    // Puts the middle of the active tab in the middle of the view. With five tabs of 140 in a view
    // of 360, index 2 gives 2.5 * 140 - 180 = 170.
    const centred = (index + 0.5) * tabWidth - visibleWidth / 2
    // Kept within the strip: in that example the first tab's -110 becomes 0 and the last one's 450
    // becomes 700 - 360 = 340. Without `scrollEnabled` there is no scroller, and nothing happens.
    scroller.current?.scrollTo({ x: Math.max(0, Math.min(centred, stripWidth - visibleWidth)) })
  }, [index, tabWidth, stripWidth, visibleWidth])

  const [role, variant] = dark ? (['dark', 'main'] as const) : (['common', 'white'] as const)
  // The indicator follows `progress`, counted in tabs: 1.5 with tabs of 120 puts it at 180,
  // halfway between the second and the third. Without `progress` it jumps to the active index.
  const strip = (
    <View
      role="tablist"
      onLayout={event => setStripWidth(event.nativeEvent.layout.width)}
      style={[styles.strip, { borderBottomColor: theme.color(role, variant, 'secondary') }]}
    >
      <TabButtons {...props} tabStyle={[scrollEnabled ? styles.scrollingTab : styles.topTab, props.tabStyle]} />
      <Animated.View
        style={[
          styles.indicator,
          {
            width: tabWidth,
            backgroundColor: theme.color(role, variant),
            transform: [{ translateX: Animated.multiply(progress ?? index, tabWidth) }],
          },
        ]}
      />
    </View>
  )

  // Measures the part on show, while the strip inside measures its full width, which may be larger
  // when it scrolls.
  return (
    <View onLayout={event => setVisibleWidth(event.nativeEvent.layout.width)}>
      {scrollEnabled ? (
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.grow}
        >
          {strip}
        </ScrollView>
      ) : (
        strip
      )}
    </View>
  )
}

function TabButtons({ tabs, tabStyle, upperCaseLabel = false }: TabBarProps & TabBarOptions) {
  return tabs.map(({ route, config, isActive, onPress }) => {
    const look = { route, focused: isActive, upperCase: upperCaseLabel }
    return (
      <Touchable.Opacity
        key={route.key}
        role="tab"
        aria-selected={isActive}
        testID={`tab-${route.routeName}`}
        debouncePress={false}
        onPress={onPress}
        style={[styles.tab, tabStyle]}
      >
        {config.tabBarIcon?.(look)}
        {config.tabBarLabel?.(look)}
      </Touchable.Opacity>
    )
  })
}

/**
 * Shared by fixed and scrolling tabs; scaling may raise the height, but never takes it below the
 * minimum touch target.
 */
const topTab = {
  minHeight: Math.max(minimumTarget, scale.vertical(spacings.xl)),
  paddingHorizontal: scale.horizontal(spacings.xxs),
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  tab: { alignItems: 'center', justifyContent: 'center' },
  bottomBar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  bottomTab: {
    flex: 1,
    minHeight: scale.vertical(spacings.lg + spacings.md),
    gap: spacings.xxxs,
    paddingBottom: scale.vertical(spacings.xxs),
  },
  strip: { flexGrow: 1, flexDirection: 'row', borderBottomWidth: 1 },
  topTab: { ...topTab, flex: 1 },
  scrollingTab: { ...topTab, flexGrow: 1, width: scale.horizontal(140) },
  indicator: { position: 'absolute', left: 0, bottom: -1, height: 2 },
})

export default inject(DPrimary)
