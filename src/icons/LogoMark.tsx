/*
 * Draws the logo without the name, in the theme's primary colour unless the caller passes a fill,
 * since the caller's props are spread last.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { logo } from './brand/logo'
import { pathOf } from './drawing'

const logoPath = pathOf(logo)

export function DLogoMark({ theme, ...surface }: Themed<SvgProps & { width: number; height: number }>) {
  return (
    <Svg aria-hidden viewBox="0 0 300 300" fill={theme.color('primary')} {...surface}>
      <Path d={logoPath()} />
    </Svg>
  )
}
DLogoMark.displayName = 'LogoMark'

export default inject(DLogoMark)
