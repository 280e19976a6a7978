import { inject, type Themed } from '@/theme/inject'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'
import type { Movement } from '../types'

export function DMovementList({ theme, ...list }: Themed<ScrollableListProps<Movement>>) {
  return (
    <ScrollableList
      testID="movements"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshProps={{ tintColor: theme.color(theme.inkOnGradient) }}
      {...list}
    />
  )
}
DMovementList.displayName = 'Movements.List'

export default inject(DMovementList)
