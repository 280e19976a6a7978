import SceneBackground from '@/icons/SceneBackground'
import type { SceneOptions } from './Scene'

/** The look of the screens around a login: the bank's drawing behind dark texts. */
export const publicBackground: SceneOptions = {
  background: true,
  backgroundComponent: <SceneBackground />,
  gradientColors: ['transparent', 'transparent'],
  barStyle: 'dark-content',
}
