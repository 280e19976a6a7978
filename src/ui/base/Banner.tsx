import type { ReactNode } from 'react'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'

/** The grey band that opens a step or a summary with what the operation starts from. */
export function DBanner({ children, style }: Themed<{ children: ReactNode }, typeof styles>) {
  return <View style={[style.band, style.parent]}>{children}</View>
}
DBanner.displayName = 'Banner'

const styles = (theme: Theme) =>
  StyleSheet.create({
    band: {
      alignSelf: 'stretch',
      paddingHorizontal: spacings.md,
      paddingTop: spacings.sm,
      paddingBottom: spacings.md,
      backgroundColor: theme.color('dark', 'lighter', 'primary'),
    },
  })

export default inject(DBanner, styles)
