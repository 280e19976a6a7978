import { createContext, memo, type ReactNode, use } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { useCellLayout } from './useCellLayout'

type Place = { item: unknown; index: number }

/** How the list around draws its rows. */
export const RowLook = createContext<{ renderItem(place: Place): ReactNode; itemStyle?: StyleProp<ViewStyle> }>({
  renderItem: () => null,
})

function Cell({ item, index, onLayout, onFocusCapture }: Place & Pick<ViewProps, 'onLayout' | 'onFocusCapture'>) {
  const { renderItem, itemStyle } = use(RowLook)
  return (
    <View {...useCellLayout(onLayout)} onFocusCapture={onFocusCapture} style={[styles.cell, itemStyle]}>
      {renderItem({ item, index })}
    </View>
  )
}

const styles = StyleSheet.create({ cell: { paddingVertical: spacings.xxs, paddingHorizontal: spacings.xs } })

/** A row's place in a long list. The list hands all its cells new props whenever one comes or goes: they ignore that. */
export default memo(Cell, (before, after) => before.item === after.item && before.index === after.index)
