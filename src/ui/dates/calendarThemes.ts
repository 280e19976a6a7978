import type { Theme } from '@/theme/themeCreator'

/** `white` stands on a white page, `default` on a coloured one. */
export const THEMES = {
  white: (theme: Theme) =>
    ({
      ink: 'dark',
      closedInk: 'dark-light',
      selectedInk: 'white',
      selection: theme.color('primary'),
      band: theme.color('primary', 'lighter'),
    }) as const,
  default: (theme: Theme) =>
    ({
      ink: 'white',
      closedInk: 'white',
      selectedInk: 'primary',
      selection: theme.color('common', 'white'),
      band: theme.color('common', 'white', 'secondary'),
    }) as const,
}

export type CalendarTheme = keyof typeof THEMES
