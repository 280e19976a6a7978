import type { PathProps } from 'react-native-svg'
import { contrastRatio } from '@/theme/legible'
import type { Theme } from '@/theme/themeCreator'
import type { TextColor } from '@/ui/base/Text'

export type ChartTheme = {
  area: { axis: PathProps; surface: PathProps }
  line: { axis: { tickLabels: TextColor }; line: PathProps; scatter: string }
}

/** Some editions make their gradient of the primary colour, in which a line would vanish. */
function seriesColor(theme: Theme, contrast: boolean) {
  const primary = theme.color('primary')
  const standsOut = Object.values(theme.gradient()).every(ground => contrastRatio(primary, ground) >= 1.5)
  return contrast || standsOut ? primary : theme.color('white')
}

/** `contrast` is for light backgrounds. */
export const getChartTheme = (theme: Theme, contrast = false): ChartTheme => ({
  area: {
    axis: { stroke: theme.color('dark', 'light'), strokeWidth: 1 },
    surface: { fill: theme.color('primary'), fillOpacity: 0.1, stroke: theme.color('primary'), strokeWidth: 2 },
  },
  line: {
    axis: { tickLabels: contrast ? 'dark' : 'white-disabled' },
    line: { fill: 'none', stroke: seriesColor(theme, contrast), strokeWidth: 2, strokeLinejoin: 'round' },
    scatter: seriesColor(theme, contrast),
  },
})
