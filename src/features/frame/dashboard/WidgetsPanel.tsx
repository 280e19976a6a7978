import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { MenuEntry } from '@/features/frame/menu/types'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import GridLayout from '@/ui/base/GridLayout'
import Icon from '@/ui/base/Icon'
import { StateBadge } from '@/ui/base/StateBadge'
import Text, { type TextColor } from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'

export type DashboardWidget = Pick<MenuEntry, 'id' | 'state'> & { name: string; onPress: () => void }

type Props = {
  widgets: DashboardWidget[]
  borderless?: boolean
  // The rest is for an edition to set.
  /** Fewer for larger text, so that no word breaks. */
  columns?: number
  /** Each widget is a card. */
  raised?: boolean
  descriptionColor?: TextColor
  itemStyle?: StyleProp<ViewStyle>
}

/** No edition has a drawing for the scheduled transfers: they take the agenda's. */
const pictogramOf = (id: string) => (id === 'scheduled-transfers' ? 'scheduled-payment' : id)

/** The shortcuts that the bank has chosen for the dashboard. */
export function DWidgetsPanel({
  widgets,
  columns = hasLargeText() ? 2 : 3,
  raised,
  borderless,
  descriptionColor,
  itemStyle,
  theme,
  style,
}: Themed<Props, typeof styles>) {
  const renderWidget = ({ id, name, state, onPress }: DashboardWidget) => (
    <Touchable.Opacity
      testID={`widget-${id}`}
      disabled={state === 'soon'}
      onPress={onPress}
      style={[style.widget, raised && style.card]}
    >
      <View style={[style.face, state === 'soon' && style.dimmed]}>
        <Icon name={theme.icons(pictogramOf(id))} size="lg" color="primary" />
        <Text type="footnote" color={descriptionColor} align="center" numberOfLines={2} maxGrowth={1.5}>
          {name}
        </Text>
      </View>
      <View style={style.badge}>
        <StateBadge state={state} />
      </View>
    </Touchable.Opacity>
  )

  return (
    <GridLayout
      data={widgets}
      renderItem={renderWidget}
      columns={columns}
      borderLess={borderless || raised}
      itemStyle={itemStyle}
      style={style.grid}
    />
  )
}
DWidgetsPanel.displayName = 'WidgetsPanel'

const styles = (theme: Theme) =>
  StyleSheet.create({
    grid: { alignContent: 'flex-start' },
    // The badge comes last, to be said after the name, and stands on top.
    widget: {
      flexGrow: 1,
      flexDirection: 'column-reverse',
      justifyContent: 'flex-end',
      alignSelf: 'stretch',
      paddingBottom: spacings.md,
      paddingHorizontal: spacings.xxs,
    },
    card: {
      margin: spacings.xxs,
      borderRadius: spacings.xs,
      backgroundColor: theme.color('white'),
      boxShadow: `0 1px 4px ${theme.color('dark', 'main', 'secondary')}`,
    },
    face: { alignItems: 'center', gap: spacings.xs },
    dimmed: { opacity: 0.5 },
    // In the margin over the icon, which a large text makes taller.
    badge: { minHeight: scale.vertical(spacings.md), paddingTop: spacings.xxs },
  })

export default inject(DWidgetsPanel, styles)
