import type { Theme } from '@/theme/themeCreator'
import IconButton, { type IconButtonProps } from '@/ui/buttons/IconButton'
import type { SwipeButton } from './Swipeout'

/** The button with which a swipe row is deleted or cancelled. */
export const deleteButton = (
  theme: Theme,
  props: Pick<IconButtonProps, 'testID' | 'aria-label' | 'onPress'>,
): SwipeButton => ({
  backgroundColor: theme.color('warning'),
  component: <IconButton name="delete" color="white" size="sm" noBackground {...props} />,
})
