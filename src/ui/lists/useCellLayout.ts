import type { ComponentProps } from 'react'
import type { View, ViewProps } from 'react-native'

/** The props with which a list's cell tells where it lies. */
export type UseCellLayout = (onLayout: ViewProps['onLayout']) => Pick<ComponentProps<typeof View>, 'onLayout' | 'ref'>

export const useCellLayout: UseCellLayout = onLayout => ({ onLayout })
