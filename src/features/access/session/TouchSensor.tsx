import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { modalTouches } from '@/ui/layers/modalTouches'

export type TouchSensorProps = { onTouch: () => void; children: ReactNode }

/** Notices every touch on its children and in any modal, and takes none. */
export function TouchSensor({ onTouch, children }: TouchSensorProps) {
  useEffect(() => modalTouches.subscribe(onTouch), [onTouch])

  function notice() {
    onTouch()
    return false
  }

  return (
    <View
      collapsable={false}
      onStartShouldSetResponderCapture={notice}
      onMoveShouldSetResponderCapture={notice}
      style={styles.fill}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
