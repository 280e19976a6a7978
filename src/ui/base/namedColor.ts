import type { OpacityLevel, PaletteRole, PaletteVariant } from '@/theme/baseTokens'
import type { Theme } from '@/theme/themeCreator'

/** A palette role, then its variant, then its opacity level, in one word. */
export type ColorName =
  PaletteRole | `${PaletteRole}-${PaletteVariant}` | `${PaletteRole}-${PaletteVariant}-${OpacityLevel}`

// The type of the name says what its parts are.
export const namedColor = (theme: Theme, name: ColorName) =>
  theme.color(...(name.split('-') as Parameters<Theme['color']>))
