import type { ReactNode, Ref } from 'react'
import {
  Text as NativeText,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInstance,
  type TextStyle,
} from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { legible, onWhite } from '@/theme/legible'
import type { Theme } from '@/theme/themeCreator'
import { spokenAmount } from '@/utils/formatters'
import type { ValueOf } from '@/utils/valueOf'
import Placeholder from './Placeholder'

const TYPES = {
  XLARGE: 'xlargetitle',
  LARGE: 'largetitle',
  TITLE: 'title',
  HEADLINE: 'headline',
  BODY: 'body',
  BODY_BOLD: 'bodybold',
  CALLOUT: 'callout',
  FOOTNOTE: 'footnote',
  CAPTION: 'caption',
  CAPTION_SMALL: 'captionsmall',
} as const

const COLORS = {
  DARK: 'dark',
  DARK_LIGHT: 'dark-light',
  DARK_LIGHT_SOLID: 'dark-light-solid',
  DARK_LIGHTER: 'dark-lighter',
  PRIMARY: 'primary',
  WARNING: 'warning',
  SUCCESS: 'success',
  WHITE: 'white',
  WHITE_DISABLED: 'white-disabled',
  CONTRAST: 'primary-contrast',
} as const

export type TextType = ValueOf<typeof TYPES>
export type TextColor = ValueOf<typeof COLORS>

// `growth` caps the phone's text size: small print may double, a balance in the largest type must still fit its line.
const typeScale = {
  xlargetitle: { size: 'xxl', weight: 'normal', family: 'title', growth: 1.2 },
  largetitle: { size: 'xl', weight: 'normal', family: 'title', growth: 1.2 },
  title: { size: 'lg', weight: 'normal', family: 'title', growth: 1.4 },
  headline: { size: 'ml', weight: 'bold', family: 'body', growth: 1.6 },
  body: { size: 'md', weight: 'normal', family: 'body', growth: 1.6 },
  bodybold: { size: 'ms', weight: 'bold', family: 'body', growth: 1.6 },
  callout: { size: 'ms', weight: 'normal', family: 'body', growth: 1.6 },
  footnote: { size: 'sm', weight: 'normal', family: 'body', growth: 1.8 },
  caption: { size: 'xs', weight: 'normal', family: 'body', growth: 1.8 },
  captionsmall: { size: 'xxs', weight: 'normal', family: 'body', growth: 2 },
} as const

type Ink = Parameters<Theme['color']>

const inks: Record<Exclude<TextColor, 'white-disabled'>, { normal: Ink; disabled?: Ink }> = {
  dark: { normal: ['dark'], disabled: ['dark', 'main', 'secondary'] },
  'dark-light': { normal: ['dark', 'main', 'primary'] },
  'dark-light-solid': { normal: ['dark', 'light'] },
  'dark-lighter': { normal: ['dark', 'main', 'secondary'] },
  primary: { normal: ['primary'], disabled: ['primary', 'main', 'primary'] },
  warning: { normal: ['warning'], disabled: ['warning', 'main', 'primary'] },
  success: { normal: ['success'], disabled: ['success', 'main', 'primary'] },
  white: { normal: ['white'], disabled: ['white', 'main', 'primary'] },
  'primary-contrast': { normal: ['primary', 'contrastText'] },
}

// The tokens make these too pale to be read, above all on the tinted panels.
const deepened: TextColor[] = ['dark-light', 'dark-light-solid', 'success', 'warning']

function inkOf(theme: Theme, color: TextColor, disabled?: boolean) {
  // At half its strength, as the tokens have it, white can't be read on most gradients.
  if (color === 'white-disabled') return 'rgba(255,255,255,0.85)'

  const ink = theme.color(...((disabled && inks[color].disabled) || inks[color].normal))
  return deepened.includes(color) ? legible(onWhite(ink), theme.color('primary', 'lighter')) : ink
}

const shadowColor = 'rgba(0, 0, 0, 0.5)'
// The browser knows only the CSS shorthand, phones know only the three parts.
const shadow =
  Platform.OS === 'web'
    ? { textShadow: `0 1px 2px ${shadowColor}` }
    : { textShadowColor: shadowColor, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 }

export type TextProps = {
  type?: TextType
  color?: TextColor
  align?: 'left' | 'center' | 'right' | 'justify'
  disabled?: boolean
  raised?: boolean
  /** One line unless told otherwise; 0 sets no limit. */
  numberOfLines?: number
  /** How many times its size the phone's setting may make it, where there is less room than its type expects. */
  maxGrowth?: number
  /** "heading" for that of a section: screen readers jump from one to the next. A screen or a panel has a `Title`. */
  role?: 'heading' | 'alert'
  /** What is said in place of the text. */
  'aria-label'?: string
  testID?: string
  ref?: Ref<TextInstance>
  style?: StyleProp<TextStyle>
  children: ReactNode
}

export function DText({
  type = 'body',
  numberOfLines = 1,
  maxGrowth = typeScale[type].growth,
  role,
  'aria-label': label,
  testID,
  ref,
  style,
  children,
}: Themed<TextProps, typeof styles>) {
  return (
    <NativeText
      ref={ref}
      role={role}
      aria-label={label ?? (typeof children === 'string' ? spokenAmount(children) : undefined)}
      testID={testID}
      maxFontSizeMultiplier={maxGrowth}
      numberOfLines={numberOfLines || undefined}
      style={[style.text, style.parent]}
    >
      {children}
    </NativeText>
  )
}
DText.displayName = 'DText'

const styles = (theme: Theme, { type = 'body', color = 'dark', align = 'left', disabled, raised }: TextProps) => {
  const { size, weight, family } = typeScale[type]
  return StyleSheet.create({
    text: {
      ...theme.textSetting(size),
      fontWeight: theme.weight(weight),
      fontFamily: theme.fontFamily(family),
      color: inkOf(theme, color, disabled),
      ...(raised && shadow),
      textAlign: align,
    },
  })
}

export default Object.assign(Placeholder('Line')(inject(DText, styles)), { displayName: 'Text', TYPES, COLORS })
