import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import IconButton, { type IconButtonProps } from '@/ui/buttons/IconButton'
import type { SwipeButton } from './Swipeout'

export const swipeButtonWidth = scale.horizontal(2 * spacings.lg + spacings.md)

/** The button with which a swipe row is deleted or cancelled. */
export const deleteButton = (
  theme: Theme,
  props: Pick<IconButtonProps, 'testID' | 'aria-label' | 'onPress'> & { about: string },
): SwipeButton => ({
  backgroundColor: theme.color('warning'),
  component: <IconButton name="delete" color="white" size="sm" noBackground {...props} />,
})
