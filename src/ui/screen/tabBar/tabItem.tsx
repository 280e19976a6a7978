/*
 * Turns a message id and an optional icon into the two render functions that a tab bar calls with
 * the tab's look. Nothing is translated or coloured at declaration: the text and the theme are
 * read when the label component renders, so they follow the language and edition then in force.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import type { TabLook } from '@/navigation/tabs'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Dot from '@/ui/base/Dot'
import Icon from '@/ui/base/Icon'
import Text, { type TextColor, type TextProps } from '@/ui/base/Text'

type LabelOptions = {
  /** A message id, because tabs are declared before the language is known. */
  label: MessageId
  /** Wins over the label's own: a `color` here holds whatever the focus. */
  textProps?: Omit<TextProps, 'children'>
  /**
   * Unless given, both colours follow the ink that the edition uses on its gradient, so a bar on
   * another ground may need its own.
   */
  activeColor?: TextColor
  inactiveColor?: TextColor
}

/** The icon and the label of a tab, to be spread into its route. */
export const tabItem = ({
  icon,
  notifications,
  ...label
}: LabelOptions & { icon?: string; notifications?: boolean }) => ({
  // With no icon given the result is undefined, and the bar shows the label alone.
  tabBarIcon: ({ focused }: TabLook) => icon && <TabIcon icon={icon} focused={focused} hasDot={notifications} />,
  tabBarLabel: ({ focused, upperCase }: TabLook) => (
    <TabsItemLabel {...label} focused={focused} upperCase={upperCase} />
  ),
})

function TabIcon({ icon, focused, hasDot }: { icon: string; focused: boolean; hasDot?: boolean }) {
  const drawing = <Icon name={icon} color={focused ? 'primary' : 'dark-light'} active={focused} />
  return <View style={styles.icon}>{hasDot ? <Dot>{drawing}</Dot> : drawing}</View>
}

function DTabsItemLabel({
  label,
  focused,
  upperCase,
  textProps,
  theme,
  activeColor = theme.inkOnGradient,
  inactiveColor = theme.inkOnGradient === 'dark' ? 'dark-light-solid' : 'white-disabled',
}: Themed<LabelOptions & Omit<TabLook, 'route'>>) {
  // Upper case is applied to the translated text, not to the id, which must reach `formatMessage`
  // unchanged.
  const text = useIntl().formatMessage({ id: label })
  return (
    <View style={styles.label}>
      <Text type="footnote" maxGrowth={1.3} color={focused ? activeColor : inactiveColor} {...textProps}>
        {upperCase ? text.toUpperCase() : text}
      </Text>
    </View>
  )
}
DTabsItemLabel.displayName = 'TabsItemLabel'

const TabsItemLabel = inject(DTabsItemLabel)

/**
 * The full-width limit keeps a long label inside its own tab.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center', paddingTop: spacings.xs },
  label: { alignItems: 'center', maxWidth: '100%', paddingHorizontal: spacings.xxs },
})
