import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { G, type GProps, Rect } from 'react-native-svg'
import type { AvailableColors, ColorRole } from '@/icons/colorRoles'
import * as COLOR from '@/icons/colorRoles'
import { IconRegistry } from '@/icons/registry'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import type { Theme } from '@/theme/themeCreator'

const DIMENSIONS = { xxl: 80, xl: 60, lg: 40, md: 24, sm: 16, xs: 14, xxs: 12, xxxs: 10 } as const

export type IconSize = keyof typeof DIMENSIONS

export const getPathColor = (theme: Theme): AvailableColors => ({
  primary: theme.color('primary'),
  'primary-light': theme.color('primary', 'light'),
  'primary-lighter': theme.color('primary', 'lighter'),
  dark: theme.color('dark'),
  'dark-light': theme.color('dark', 'light'),
  white: theme.color('common', 'white'),
  'white-disabled': theme.color('common', 'white', 'primary'),
  success: theme.color('success'),
  warning: theme.color('warning'),
  contrast: theme.color('primary', 'contrastText'),
})

export type IconProps = Pick<GProps, 'opacity' | 'transform' | 'testID'> & {
  /** A name of the registry or a menu id. Any other name draws nothing. */
  name?: string
  size?: IconSize
  color?: ColorRole
  /** A colour that replaces the role's in single-colour drawings. */
  fill?: string
  active?: boolean
  /** Only the group, 300 units square, for use inside another drawing. */
  pathOnly?: boolean
  /** For an edition to set: the colour of a tile behind each of its own pictograms. */
  pictogramGround?: string
  style?: StyleProp<ViewStyle>
}

export function DIcon({
  name = '',
  size = 'md',
  color = 'dark',
  fill,
  active = false,
  pathOnly,
  pictogramGround,
  style,
  theme,
  ...groupProps
}: Themed<IconProps>) {
  const drawn = theme.icons(name) ?? name
  const Drawing = IconRegistry.get(drawn)
  if (!Drawing) return null

  const availableColors = getPathColor(theme)
  const group = (
    <G fill={fill ?? availableColors[color]} {...groupProps}>
      <Drawing availableColors={availableColors} fill={pathOnly ? undefined : fill} active={active} />
    </G>
  )
  if (pathOnly) return group

  const margin = pictogramGround && theme.isOwnPictogram(drawn) ? 60 : 0
  const box = 300 + 2 * margin
  const side = (scale.vertical(DIMENSIONS[size]) * box) / 300
  return (
    <Svg
      aria-hidden
      width={side}
      height={side}
      viewBox={`${-margin} ${-margin} ${box} ${box}`}
      style={[keepsItsSize, style]}
    >
      {margin > 0 && <Rect x={-margin} y={-margin} width={box} height={box} rx={90} fill={pictogramGround} />}
      {group}
    </Svg>
  )
}
DIcon.displayName = 'Icon'

// In a browser a drawing would give way to a long text beside it.
const keepsItsSize = { flexShrink: 0 }

export default Object.assign(inject(DIcon), { DIMENSIONS, COLOR })
