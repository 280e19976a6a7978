import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/**
 * Gives a chart the width of its place, unless the caller names one. Nothing is drawn before that is known, but a chart
 * of a fixed `aspectRatio` has its room from the start, so that what stands under it doesn't jump.
 */
export function withChartWidth<Props>(
  Chart: ComponentType<Props & { width: number }>,
  displayName?: string,
  aspectRatio?: number,
) {
  function Measured(props: Props & { width?: number }) {
    const [measured, setMeasured] = useState(0)
    return (
      <View
        testID={displayName}
        // A screen that is hidden measures nothing, and its chart should stay as it was.
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width || measured)}
        style={[styles.place, props.width === undefined && { aspectRatio }]}
      >
        {measured > 0 && <Chart {...props} width={props.width ?? measured} />}
      </View>
    )
  }
  return Object.assign(Measured, { displayName })
}

const styles = StyleSheet.create({ place: { width: '100%', alignItems: 'center' } })
