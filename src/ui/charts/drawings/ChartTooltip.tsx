import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'

type Props = {
  text: string
  /** How far across the chart its point stands, from 0 to 1. */
  share: number
  y: number
}

/** The free room is split as the point splits the chart, so a text of any length stays inside and above its point. */
export function DChartTooltip({ text, share, y, style }: Themed<Props, typeof styles>) {
  return (
    <View aria-hidden style={[style.row, { top: y - spacings.md - spacings.sm }]}>
      <View style={{ flex: share }} />
      <View testID="chartTooltip" style={style.flyout}>
        <Text type="caption" color="white">
          {text}
        </Text>
      </View>
      <View style={{ flex: 1 - share }} />
    </View>
  )
}
DChartTooltip.displayName = 'ChartTooltip'

const styles = (theme: Theme) =>
  StyleSheet.create({
    row: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', pointerEvents: 'none' },
    flyout: {
      minHeight: spacings.md,
      justifyContent: 'center',
      paddingHorizontal: spacings.xs,
      borderRadius: spacings.md / 2,
      backgroundColor: theme.color('primary'),
    },
  })

export default inject(DChartTooltip, styles)
