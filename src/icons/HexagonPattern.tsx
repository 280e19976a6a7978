/*
 * Draws the honeycomb in white at a tenth of full strength, over whatever area the caller gives
 * it.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { BACKGROUND_SCALE, honeycomb } from './brand/backgrounds'
import { pathOf } from './drawing'

const patternPath = pathOf(honeycomb, BACKGROUND_SCALE)

/** The faint pattern over a gradient: behind a whole screen, or behind a header alone. */
export function DHexagonPattern({ type, theme, ...surface }: Themed<SvgProps & { type?: 'header' }>) {
  // Both anchor the top centre. On a header 1125 by 300, slice keeps scale 1 and crops below 300,
  // where meet would shrink everything to 0.22.
  const placement = `xMidYMin ${type === 'header' ? 'slice' : 'meet'}`
  return (
    <Svg aria-hidden viewBox="0 0 1125 1357" preserveAspectRatio={placement} width="100%" height="100%" {...surface}>
      <Path d={patternPath()} fill={theme.color('white')} opacity={0.1} />
    </Svg>
  )
}
DHexagonPattern.displayName = 'HexagonPattern'

export default inject(DHexagonPattern)
