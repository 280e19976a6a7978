import { type ReactNode, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { screenKeyboard } from '@/platform/screenKeyboard'

export type InertProps = {
  unless: boolean
  /** Nothing in it has to last, so a browser drops it while it is out of sight. */
  isStateless?: boolean
  children: ReactNode
}

/** Keeps what is mounted but not in use away from screen readers and the keyboard. */
export function Inert({ unless: isActive, children }: InertProps) {
  useLayoutEffect(() => (isActive ? screenKeyboard.close : undefined), [isActive])

  return (
    <View aria-hidden={!isActive} collapsable={false} style={styles.fill}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
