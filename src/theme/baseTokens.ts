import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'
import { Platform } from 'react-native'
import { scale } from './scaling'

export type PaletteRole =
  'white' | 'common' | 'primary' | 'secondary' | 'error' | 'warning' | 'info' | 'success' | 'dark'
export type PaletteVariant = 'main' | 'light' | 'lighter' | 'lightest' | 'dark' | 'contrastText' | 'black' | 'white'
export type OpacityLevel = 'primary' | 'secondary' | 'tertiary'
export type GradientName = 'primary' | 'secondary' | 'tertiary'
export type Gradient = { start: string; end: string }
export type TextSize = 'xxl' | 'xl' | 'lg' | 'ml' | 'md' | 'ms' | 'sm' | 'xs' | 'xxs'
type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>

type ColorLookup = { color: (role?: PaletteRole, variant?: PaletteVariant, level?: OpacityLevel) => string }

export type TokenSet = {
  palette: Record<PaletteRole, Partial<Record<PaletteVariant, string>>>
  gradients: Record<GradientName, Gradient>
  /** The colour of whatever stands on the primary gradient, and so the default of each widget there. */
  inkOnGradient: 'white' | 'dark'
  opacities: Record<OpacityLevel, number>
  textSettings: Record<TextSize, { fontSize: number; letterSpacing: number }>
  weights: Record<'normal' | 'bold', '400' | '600' | '700'>
  fontFamilies: Record<'title' | 'body', string>
  /** By component key: props that beat the caller's. */
  props: Partial<Record<string, Record<string, unknown>>>
  /** By component key: what is laid over the widget's named styles. */
  style: (theme: ColorLookup) => Partial<Record<string, NamedStyles>>
  /** By menu id: the name of the bank's pictogram. */
  optionIcons: Record<string, string>
}

// A short screen shrinks the large type, but not the small print.
const smallPrint = 11

const text = (fontSize: number, letterSpacing: number) => ({
  fontSize: Math.max(scale.vertical(fontSize), Math.min(fontSize, smallPrint)),
  letterSpacing: scale.vertical(letterSpacing),
})

const white = '#ffffff'
const ink = 'rgba(0, 0, 0, 0.87)'

export const baseTokens: Omit<TokenSet, 'optionIcons'> = {
  // biome-ignore format: a table, one role to a line
  palette: {
    white: { main: white },
    common: { black: '#000000', white },
    primary: { main: '#4da0ff', light: '#dbecff', lighter: '#f6faff', lightest: '#fcfdff', dark: '#303f9f', contrastText: white },
    secondary: { main: '#f50057', light: '#ff4081', lighter: '#ff4081', lightest: '#ff4081', dark: '#c51162', contrastText: white },
    error: { main: '#f44336', light: '#e57373', lighter: '#e57373', lightest: '#e57373', dark: '#d32f2f', contrastText: white },
    warning: { main: '#ff694d', light: '#fff0ed', lighter: '#fff0ed', lightest: '#fffaf9', dark: '#f57c00', contrastText: ink },
    info: { main: '#2196f3', light: '#64b5f6', lighter: '#64b5f6', lightest: '#64b5f6', dark: '#1976d2', contrastText: white },
    success: { main: '#39bf27', light: '#ebf8e9', lighter: '#ebf8e9', lightest: '#f5fcf4', contrastText: ink },
    dark: { main: '#2f3d58', light: '#979eab', lighter: '#eaebee', lightest: '#f9f9fa', contrastText: white },
  },
  gradients: {
    primary: { start: '#1e72d9', end: '#1f399a' },
    secondary: { start: '#1f399a', end: '#1e72d9' },
    tertiary: { start: '#1a4c6d', end: '#311a81' },
  },
  inkOnGradient: 'white',
  opacities: { primary: 0.5, secondary: 0.2, tertiary: 0.1 },
  textSettings: {
    xxl: text(36, 0.011),
    xl: text(34, 0.011),
    lg: text(24, 0.013),
    ml: text(17, -0.024),
    md: text(15, -0.016),
    ms: text(14, -0.011),
    sm: text(12, 0),
    xs: text(11, 0.006),
    xxs: text(9, 0.019),
  },
  // Without font files, Android draws anything below 700 as normal.
  weights: { normal: '400', bold: Platform.OS === 'android' ? '700' : '600' },
  fontFamilies: { title: 'SF Pro Display', body: 'SF Pro Text' },
  props: {
    Button: { rounded: false },
    InputField: { type: 'animated' },
    InputAccountSelection: { type: 'animated' },
  },
  style: () => ({}),
}
