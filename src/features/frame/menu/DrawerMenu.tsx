/*
 * Draws the drawer: a header with the customer, and under it the menu as a scrolling tree that
 * ends in the footer. The rows come from the store, worked out for the current route, and a press
 * goes back as actions, so the tree keeps no open or selected state here. When the drawer opens,
 * it preloads the screens that the menu leads to and scrolls to the selected row.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { type ScrollViewInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DProfileCard } from '@/features/access/profiles/ProfileCard'
import { AccessFailure } from '@/features/access/session/AccessFailure'
import { closeDrawer, navigate } from '@/navigation/actions'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { useIsDrawerOpen, useNavigationState } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getShownProfile } from '@/reducers/profiles/selectors'
import type { Profile } from '@/reducers/profiles/types'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import { InReadingLayer, useReadingLayer } from '@/ui/base/readingLayers'
import { useTitleRef } from '@/ui/base/Title'
import TreeList, { type TreeEntry } from '@/ui/lists/TreeList'
import { menuRoutes } from '@/utils/constants'
import { openMenuItem } from './actions'
import { isMenuId } from './isMenuId'
import MenuFooter from './MenuFooter'
import { routesOf } from './routesOf'
import { type DrawerRow, getDrawerRows } from './selectors'

/** What the drawer holds: the customer, the bank's main menu, the settings and the way out. */
export default function DMenuContainer() {
  const theme = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  // There may be no profile to show, and then the header holds the logo alone.
  const profile = useAppSelector(getShownProfile)

  return (
    <View
      testID="drawer"
      style={[styles.drawer, { backgroundColor: theme.color('white'), paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={[styles.header, { borderBottomColor: theme.color('dark', 'lighter') }]}>
        <Icon name="logo-morv" size="lg" color="primary" style={styles.logo} />
        <InReadingLayer value={useReadingLayer(useIsDrawerOpen())}>
          {profile && <Customer profile={profile} />}
        </InReadingLayer>
      </View>
      <MenuTree />
    </View>
  )
}

function Customer({ profile: { name, image, contract, lastLogin } }: { profile: Profile }) {
  const title = useTitleRef()
  return (
    <DProfileCard {...{ name, image, contract }} time={lastLogin} titleProps={{ type: 'callout' }} titleRef={title} />
  )
}

function MenuTree() {
  const dispatch = useAppDispatch()
  // The selector takes the name of the route, so the rows also follow a navigation that didn't
  // start in the drawer.
  const { routeName } = getCurrentRoute(useNavigationState())
  const rows = useAppSelector(state => getDrawerRows(state, routeName))
  const loadFailed = useAppSelector(state => state.menu.loadFailed)
  const list = useRef<ScrollViewInstance>(null)
  const isDrawerOpen = useIsDrawerOpen()
  // A folder gives way to its entries, which are what leads to screens: a plain row and a folder
  // of two make three entries. While the drawer is closed the list is empty, but the hook is still
  // called, as hooks must be on each render.
  usePreload(...(isDrawerOpen ? routesOf(rows.flatMap(row => row.items ?? row)) : []))

  // An effect event reads the latest rows without making them a dependency. If the effect ran on
  // each change of the rows, opening a folder would scroll the list away under the finger.
  const revealSelected = useEffectEvent(() => {
    // The rows as they stand on the screen, since the offset is counted in rows. A closed folder
    // counts as one; an open or selected one is followed by its entries.
    const shown = rows.flatMap(row => [row, ...((row.isOpen || row.isSelected) && row.items ? row.items : [])])
    // A folder and its entry may both be selected, and the last one is the entry. With a plain
    // row, then a folder whose first entry is selected, the index is 2 and the list scrolls by one
    // row height, to the folder.
    const index = shown.findLastIndex(row => row.isSelected)
    // The row above stays in view: for a folder's first entry, that is the folder.
    if (index >= 0) list.current?.scrollTo({ y: TreeList.ROW_HEIGHT * Math.max(0, index - 1) })
  })
  // Runs when the drawer opens or closes, and scrolls only for the opening.
  useEffect(() => {
    if (isDrawerOpen) revealSelected()
  }, [isDrawerOpen])

  // An entry with a known route navigates and closes the drawer, even if it is selected already. A
  // folder leaves the drawer open and only passes its id on.
  function press({ id, items, isSelected }: DrawerRow) {
    if (!items && isMenuId(id)) {
      dispatch(navigate(menuRoutes[id]))
      dispatch(closeDrawer())
    }
    // A selected row isn't reported again, so a press on a selected folder does nothing.
    if (!isSelected) dispatch(openMenuItem(id))
  }
  // Calls itself for the entries of a folder, so that each gets a press of its own. A row without
  // `items` keeps them undefined, which is how `press` tells it from a folder.
  const pressable = (row: DrawerRow): TreeEntry => ({
    ...row,
    items: row.items?.map(pressable),
    onItemPress: () => press(row),
  })

  return (
    <TreeList
      listRef={list}
      role="navigation"
      data={rows.map(pressable)}
      contentContainerStyle={styles.list}
      footer={
        <>
          {loadFailed && <AccessFailure testID="drawerRetry" />}
          <MenuFooter />
        </>
      }
    />
  )
}

/**
 * The logo is positioned absolutely, so it takes no room in the header and the customer's card is
 * laid out as if it weren't there.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1 },
  header: { paddingTop: spacings.lg, paddingBottom: spacings.sm, paddingHorizontal: spacings.sm, borderBottomWidth: 1 },
  logo: { position: 'absolute', top: spacings.sm, left: spacings.sm },
  list: { paddingVertical: spacings.xs },
})
