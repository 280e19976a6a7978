/*
 * Lays out the dashboard from parts that the caller hands in: the logo, the accounts under it, and
 * the widgets in the height that remains, all on a gradient. Of these three areas only that of the
 * widgets is a scroll view, so the logo and the accounts stay in place above it.
 */
import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import LinearGradient from '@/ui/base/LinearGradient'

type Props = {
  logo: ReactNode
  accounts: ReactNode
  widgets: ReactNode
  backgroundComponent?: ReactNode
  roundedBorders?: boolean
  // The rest is for an edition to set.
  backgroundStyle?: StyleProp<ViewStyle>
  logoStyle?: StyleProp<ViewStyle>
  widgetContainerStyle?: StyleProp<ViewStyle>
}

export function DDasboardWrapper({
  logo,
  accounts,
  widgets,
  backgroundComponent,
  backgroundStyle,
  logoStyle,
  widgetContainerStyle,
  style,
}: Themed<Props, typeof styles>) {
  // The styles of an edition come second in their arrays, so they win where both set the same
  // property.
  return (
    <LinearGradient backgroundComponent={backgroundComponent} style={[style.background, backgroundStyle]}>
      <View style={[style.logo, logoStyle]}>{logo}</View>
      <View style={style.accounts}>{accounts}</View>
      <ScrollView
        alwaysBounceVertical={false}
        style={[style.widgetContainer, widgetContainerStyle]}
        contentContainerStyle={style.widgets}
      >
        {widgets}
      </ScrollView>
    </LinearGradient>
  )
}
DDasboardWrapper.displayName = 'Dashboard.Wrapper'

/**
 * Takes the props too, since the corners depend on `roundedBorders`; that is why the component
 * itself doesn't read it.
 */
const styles = (theme: Theme, { roundedBorders }: Props) => {
  const corner = roundedBorders ? spacings.xl : 0
  // `flex` gives the scroll view the height left over by the others, and `flexGrow` lets its
  // content fill that height even with few widgets.
  return StyleSheet.create({
    background: { flex: 1 },
    logo: { alignItems: 'center', marginTop: spacings.xxl },
    accounts: { marginTop: spacings.sm, marginBottom: spacings.xs },
    widgetContainer: {
      flex: 1,
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      backgroundColor: theme.color('white'),
    },
    widgets: { flexGrow: 1, padding: spacings.sm },
  })
}

export default inject(DDasboardWrapper, styles)
