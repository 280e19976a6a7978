import { StyleSheet, View } from 'react-native'
import Svg, { Polygon } from 'react-native-svg'
import { inject, type Themed } from '@/theme/inject'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import type { ValueOf } from '@/utils/valueOf'

export const POSITIONS = { LEFT: 'left', RIGHT: 'right' } as const
export type Half = ValueOf<typeof POSITIONS>

type Props = {
  startDate: string
  endDate: string
  leftLabel: string
  rightLabel: string
  selected?: Half
  onPress: (half: Half) => void
}

// Plain lengths throughout, as the arrow is drawn in them.
const height = 80
const shapes = { left: '0,0 40,40 0,80', right: '0,0 40,0 40,80 0,80 40,40' }

/** A range as an arrow and the notch that it points into. */
export function DDateFilters({ startDate, endDate, leftLabel, rightLabel, selected, onPress, theme }: Themed<Props>) {
  function half(position: Half, label: string, date: string) {
    const isSelected = position === selected
    const ground = theme.color(isSelected ? 'dark' : 'white')
    return (
      <Touchable.WithoutFeedback
        testID={`dateFilter-${position}`}
        aria-expanded={isSelected}
        onPress={() => onPress(position)}
        style={[styles.half, position === POSITIONS.RIGHT && styles.mirrored]}
      >
        <View style={[styles.box, styles[position], { backgroundColor: ground }]}>
          <Text type="headline" color={isSelected ? 'white' : 'dark'}>
            {label}
          </Text>
          <Text color={isSelected ? 'white' : 'primary'}>{date}</Text>
        </View>
        <Svg aria-hidden width={height / 2} height={height}>
          <Polygon points={shapes[position]} fill={ground} />
        </Svg>
      </Touchable.WithoutFeedback>
    )
  }

  return (
    <View style={styles.row}>
      {half(POSITIONS.LEFT, leftLabel, startDate)}
      {half(POSITIONS.RIGHT, rightLabel, endDate)}
    </View>
  )
}
DDateFilters.displayName = 'DateFilters'

const corner = 8

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1, flexDirection: 'row' },
  mirrored: { flexDirection: 'row-reverse', marginLeft: -32 },
  box: { flex: 1, height, justifyContent: 'center' },
  left: { paddingLeft: corner, borderTopLeftRadius: corner, borderBottomLeftRadius: corner },
  right: {
    alignItems: 'flex-end',
    paddingRight: corner,
    borderTopRightRadius: corner,
    borderBottomRightRadius: corner,
  },
})

export default inject(DDateFilters)
