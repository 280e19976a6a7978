// The theme library's public members. The application takes each from its own file.
import { inject } from './inject'
import { Provider } from './Provider'
import { type Theme, themeCreator } from './themeCreator'
import { themes } from './themes'

export { StyleSheet, scale, screen } from './scaling'
export { spacings } from './spacings'
export { themes }

/** The lookups that every theme must offer. */
export const themeShape = [
  'color',
  'gradient',
  'textSetting',
  'weight',
  'fontFamily',
] as const satisfies (keyof Theme)[]

type ColorInputs = Required<Parameters<Theme['color']>>

/** The choices for each input of a theme's `color`. */
export const colorPropTypes = {
  palette: ['white', 'common', 'primary', 'secondary', 'error', 'warning', 'info', 'success', 'dark'],
  variant: ['main', 'light', 'lighter'],
  opacity: ['solid', 'primary', 'secondary', 'tertiary'],
} as const satisfies { palette: ColorInputs[0][]; variant: ColorInputs[1][]; opacity: ColorInputs[2][] }

export const colorDefaultProps = { palette: 'dark', variant: 'main', opacity: 'solid' } as const

export default { shape: themeShape, mock: themeCreator(themes.quelmo), inject, themes, Provider, themeCreator }
