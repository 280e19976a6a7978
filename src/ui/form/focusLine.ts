import type { Theme } from '@/theme/themeCreator'

/** Over the lower border of the field that has the focus. */
export const focusLine = (theme: Theme) => ({ borderColor: theme.color(), boxShadow: `0 1px 0 ${theme.color()}` })
