import { type ReactNode, use, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import type { Theme } from '@/theme/themeCreator'
import { Question } from '@/ui/base/Question'

type Props = {
  data: readonly number[]
  renderItem: (item: number, selected: boolean, select: () => void) => ReactNode
  onChange: (item: number, index: number) => void
  /** The selection at the start and whenever it changes; -1 for none. */
  selectedIndex?: number
  /** What is asked. That of the `FormGroup` around, unless given. */
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
}

export function DRadioList({
  data,
  renderItem,
  onChange,
  selectedIndex = -1,
  'aria-label': label,
  style,
}: Themed<Props, typeof styles>) {
  const question = use(Question)
  const [selection, setSelection] = useState({ given: selectedIndex, index: selectedIndex })
  if (selection.given !== selectedIndex) setSelection({ given: selectedIndex, index: selectedIndex })

  return (
    <View role="radiogroup" aria-label={label ?? question} style={[style.list, style.parent]}>
      {data.map((item, index) => (
        <View key={item} style={[style.row, index === 0 && style.firstRow]}>
          {renderItem(item, index === selection.index, () => {
            setSelection({ given: selectedIndex, index })
            onChange(item, index)
          })}
        </View>
      ))}
    </View>
  )
}
DRadioList.displayName = 'RadioList'

const styles = (theme: Theme) =>
  StyleSheet.create({
    list: { backgroundColor: theme.color('primary', 'lighter') },
    row: { borderColor: theme.color('white'), borderBottomWidth: 2 },
    firstRow: { borderTopWidth: 2 },
  })

export default inject(DRadioList, styles)
