import { type ReactNode, useLayoutEffect } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

export type InertProps = { unless: boolean; children: ReactNode }

/** Keeps what is mounted but not in use away from screen readers and the keyboard. */
export function Inert({ unless: isActive, children }: InertProps) {
  useLayoutEffect(() => (isActive ? () => Keyboard.dismiss() : undefined), [isActive])

  return (
    <View aria-hidden={!isActive} collapsable={false} style={styles.fill}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
