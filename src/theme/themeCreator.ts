import { Platform } from 'react-native'
import type {
  Gradient,
  GradientName,
  OpacityLevel,
  PaletteRole,
  PaletteVariant,
  TextSize,
  TokenSet,
} from './baseTokens'

export function hexToRgb(color = '') {
  const digits = /^#?([\da-f]{6})$/i.exec(color)?.[1]
  if (!digits) return undefined
  const channel = (at: number) => Number.parseInt(digits.slice(at, at + 2), 16)
  return { r: channel(0), g: channel(2), b: channel(4) }
}

function rgba(color: string, alpha = 1) {
  const rgb = hexToRgb(color)
  return rgb ? `rgba(${rgb.r},${rgb.g},${rgb.b},${alpha})` : color
}

/** Turns an edition's token set into the lookups through which widgets read it. */
export function themeCreator(tokens: TokenSet) {
  const { palette, gradients, opacities, textSettings, weights, fontFamilies, optionIcons, ...rest } = tokens
  // Menu ids come from the bank: in a plain record, "constructor" would find something.
  const icons = new Map(Object.entries(optionIcons))

  return {
    ...rest,
    /** A variant that the role lacks gives the role's main colour. */
    color: (role: PaletteRole = 'primary', variant: PaletteVariant = 'main', level: OpacityLevel | 'solid' = 'solid') =>
      rgba(palette[role][variant] ?? palette[role].main ?? '#000000', level === 'solid' ? 1 : opacities[level]),
    gradient: (name: GradientName = 'primary'): Gradient => ({
      start: rgba(gradients[name].start),
      end: rgba(gradients[name].end),
    }),
    opacity: (level: OpacityLevel) => {
      if (!level) throw new TypeError('Must provide the opacity level (primary, secondary, tertirary)')
      return opacities[level]
    },
    textSetting: (size: TextSize = 'md') => textSettings[size],
    weight: (name: keyof typeof weights = 'normal') => weights[name],
    // A phone that lacks the face falls back on its system font; a browser would take a serif.
    fontFamily: (name: keyof typeof fontFamilies = 'body') =>
      Platform.OS === 'web' ? `"${fontFamilies[name]}", System` : fontFamilies[name],
    icons: (menuId: string) => icons.get(menuId),
    isOwnPictogram: (name: string) => [...icons.values()].includes(name),
  }
}

export type Theme = ReturnType<typeof themeCreator>
