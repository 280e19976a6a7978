import type { Theme } from '@/theme/themeCreator'

/** `contrast` is for light backgrounds. */
export const getChartTheme = (theme: Theme, contrast = false) =>
  ({
    area: {
      axis: { stroke: theme.color('dark', 'light'), strokeWidth: 1 },
      surface: { fill: theme.color('primary'), fillOpacity: 0.1, stroke: theme.color('primary'), strokeWidth: 2 },
    },
    line: {
      tickLabels: contrast ? 'dark' : 'white-disabled',
      line: { fill: 'none', stroke: theme.color('primary'), strokeWidth: 2, strokeLinejoin: 'round' },
      scatter: theme.color('primary'),
    },
  }) as const
