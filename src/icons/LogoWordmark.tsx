/*
 * Draws the logo, the bank's name and the country as three paths in one group, which gives them a
 * single colour.
 */
import Svg, { G, Path, type SvgProps } from 'react-native-svg'
import type { PaletteRole } from '@/theme/baseTokens'
import { inject, type Themed } from '@/theme/inject'
import { logo } from './brand/logo'
import { bankName, country } from './brand/wordmark'
import { pathOf } from './drawing'

const logoPath = pathOf(logo)
const namePath = pathOf(bankName)
const countryPath = pathOf(country)

type Props = Omit<SvgProps, 'fill'> & { fill?: Exclude<PaletteRole, 'common'> }

/**
 * The fill is a palette role that the theme resolves, not a colour string. Left out, it falls back
 * to the theme's ink for gradients.
 */
export function DLogoWordmark({ theme, fill = theme.inkOnGradient, ...surface }: Themed<Props>) {
  return (
    <Svg aria-hidden viewBox="0 0 1759 300" {...surface}>
      <G fill={theme.color(fill)}>
        <Path d={logoPath()} />
        <Path d={namePath()} />
        <Path d={countryPath()} />
      </G>
    </Svg>
  )
}
DLogoWordmark.displayName = 'LogoWordmark'

export default inject(DLogoWordmark)
