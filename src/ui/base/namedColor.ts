import type { Theme } from '@/theme/themeCreator'

const colors = {
  primary: ['primary'],
  'primary-light': ['primary', 'light'],
  'primary-lighter': ['primary', 'lighter'],
  dark: ['dark'],
  'dark-light': ['dark', 'light'],
  'dark-lighter': ['dark', 'lighter'],
  'dark-main-primary': ['dark', 'main', 'primary'],
  success: ['success'],
  'success-light': ['success', 'light'],
  warning: ['warning'],
  'warning-light': ['warning', 'light'],
  white: ['white'],
  'white-main-tertiary': ['white', 'main', 'tertiary'],
} satisfies Record<string, Parameters<Theme['color']>>

/** A palette role, then its variant, then its opacity level, in one word. */
export type ColorName = keyof typeof colors

export function namedColor(theme: Theme, name: ColorName) {
  const [role, variant, level] = colors[name]
  return theme.color(role, variant, level)
}
