/**
 * Names the colour roles that drawings use in place of fixed colours; a new constant must also
 * join the `ColorRole` union, which then obliges every `AvailableColors` object to supply a colour
 * for it.
 */
export const PRIMARY = 'primary'
export const PRIMARY_LIGHT = 'primary-light'
export const PRIMARY_LIGHTER = 'primary-lighter'
export const DARK = 'dark'
export const DARK_LIGHT = 'dark-light'
export const WHITE = 'white'
export const WHITE_DISABLED = 'white-disabled'
export const SUCCESS = 'success'
export const WARNING = 'warning'
export const CONTRAST = 'contrast'

export type ColorRole =
  | typeof PRIMARY
  | typeof PRIMARY_LIGHT
  | typeof PRIMARY_LIGHTER
  | typeof DARK
  | typeof DARK_LIGHT
  | typeof WHITE
  | typeof WHITE_DISABLED
  | typeof SUCCESS
  | typeof WARNING
  | typeof CONTRAST

/** The current theme's colour for each role. */
export type AvailableColors = Readonly<Record<ColorRole, string>>
