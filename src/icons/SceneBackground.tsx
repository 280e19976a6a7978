/*
 * Draws one corner shape in the lightest primary colour, sized to the area it is given.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import { BACKGROUND_SCALE, cornerShape } from './brand/backgrounds'
import { pathOf } from './drawing'

const shapePath = pathOf(cornerShape, BACKGROUND_SCALE)

/** The pale shape in the lower right of the sign-in and setup screens. */
export function DSceneBackground({ theme, ...surface }: Themed<SvgProps>) {
  // xMaxYMax with meet scales the drawing to fit uncropped and pins it to the lower right, so
  // spare room falls above or to the left.
  return (
    <Svg
      aria-hidden
      viewBox="0 0 1125 2001"
      preserveAspectRatio="xMaxYMax meet"
      width="100%"
      height="100%"
      {...surface}
    >
      <Path d={shapePath()} fill={theme.color('primary', 'lightest')} />
    </Svg>
  )
}
DSceneBackground.displayName = 'SceneBackground'

export default inject(DSceneBackground)
