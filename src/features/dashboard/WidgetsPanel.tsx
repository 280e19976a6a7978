/*
 * Lays the given menu entries out in a grid, each as a pressable pictogram with its title and a
 * state badge. The entry's id does three jobs: it picks the icon, makes up the test id and finds
 * the route that a press leads to.
 */
import { View } from 'react-native'
import { isMenuId } from '@/features/menu/isMenuId'
import type { MenuEntry } from '@/features/menu/types'
import { useNavigation } from '@/navigation/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import GridLayout from '@/ui/base/GridLayout'
import Icon from '@/ui/base/Icon'
import { StateBadge } from '@/ui/base/StateBadge'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import { menuRoutes } from '@/utils/constants'

/** The shortcuts that the bank has chosen for the dashboard. */
export function WidgetsPanel({ entries }: { entries: MenuEntry[] }) {
  return (
    <GridLayout
      borderLess
      data={entries}
      renderItem={(entry: MenuEntry) => <Widget {...entry} />}
      style={styles.grid}
    />
  )
}

/**
 * A press navigates only when isMenuId accepts the id, since menuRoutes is indexed by it. For any
 * other id the widget is still drawn, but pressing it does nothing.
 */
function Widget({ id, title, state }: MenuEntry) {
  const { navigate } = useNavigation()
  // Not every edition has a pictogram of its own for every entry.
  const icon = useTheme().icons(id) ?? 'folder-drawer'
  // An entry in the state "soon" keeps its place in the grid, but is disabled and drawn at half
  // opacity. The badge stands outside the dimmed view, so it isn't faded along with the icon.
  const isSoon = state === 'soon'

  return (
    <Touchable.Opacity
      testID={`widget-${id}`}
      disabled={isSoon}
      onPress={() => isMenuId(id) && navigate(menuRoutes[id])}
      style={styles.widget}
    >
      <View style={[styles.face, isSoon && styles.dimmed]}>
        <Icon name={icon} size="lg" color="primary" />
        <Text type="footnote" align="center" numberOfLines={2}>
          {title}
        </Text>
      </View>
      <View style={styles.badge}>
        <StateBadge state={state} />
      </View>
    </Touchable.Opacity>
  )
}

/**
 * The badge is positioned absolutely across the widget's width, so it takes no room and icons line
 * up whether or not a badge shows above them.
 */
const styles = StyleSheet.create({
  grid: { alignContent: 'flex-start' },
  widget: { flexGrow: 1, alignSelf: 'stretch', paddingVertical: spacings.md, paddingHorizontal: spacings.xxs },
  face: { alignItems: 'center', gap: spacings.xs },
  dimmed: { opacity: 0.5 },
  badge: { position: 'absolute', top: spacings.xxs, left: 0, right: 0 },
})
