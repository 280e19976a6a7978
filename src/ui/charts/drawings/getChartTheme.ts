import { contrastRatio } from '@/theme/legible'
import type { Theme } from '@/theme/themeCreator'

/** Some editions make their gradient of the primary colour, in which a line would vanish. */
function seriesColor(theme: Theme, contrast: boolean) {
  const primary = theme.color('primary')
  const standsOut = Object.values(theme.gradient()).every(ground => contrastRatio(primary, ground) >= 1.5)
  return contrast || standsOut ? primary : theme.color('white')
}

/** `contrast` is for light backgrounds. */
export const getChartTheme = (theme: Theme, contrast = false) =>
  ({
    area: {
      axis: { stroke: theme.color('dark', 'light'), strokeWidth: 1 },
      surface: { fill: theme.color('primary'), fillOpacity: 0.1, stroke: theme.color('primary'), strokeWidth: 2 },
    },
    line: {
      tickLabels: contrast ? 'dark' : 'white-disabled',
      line: { fill: 'none', stroke: seriesColor(theme, contrast), strokeWidth: 2, strokeLinejoin: 'round' },
      scatter: seriesColor(theme, contrast),
    },
  }) as const
