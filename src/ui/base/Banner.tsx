import type { ReactNode } from 'react'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'

type Props = {
  children: ReactNode
  /** Without its grey, as on a summary. */
  transparent?: boolean
}

/** The grey band that opens a step or a summary with what the operation starts from. */
export function DBanner({ children, style }: Themed<Props, typeof styles>) {
  return <View style={[style.band, style.parent]}>{children}</View>
}
DBanner.displayName = 'Banner'

const styles = (theme: Theme, { transparent }: Props) =>
  StyleSheet.create({
    band: {
      alignSelf: 'stretch',
      paddingHorizontal: spacings.md,
      paddingTop: spacings.sm,
      paddingBottom: spacings.md,
      backgroundColor: transparent ? 'transparent' : theme.color('dark', 'lighter', 'primary'),
    },
  })

export default inject(DBanner, styles)
