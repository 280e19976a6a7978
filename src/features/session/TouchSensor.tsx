/*
 * Calls onTouch from the responder system's capture phase, where a parent is asked before its
 * children, both when a touch starts and while it moves, so one gesture can call it repeatedly.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

export type TouchSensorProps = { onTouch: () => void; children: ReactNode }

/** Notices every touch on its children, and takes none. */
export function TouchSensor({ onTouch, children }: TouchSensorProps) {
  function notice() {
    onTouch()
    // Returning true would make this view the responder and keep presses from the children.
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
