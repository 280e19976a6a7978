import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { presses } from '@/utils/presses'

/**
 * The last child of a box whose buttons may send an order, as every panel and question is. It takes the touches of the
 * first half second, in which nobody can have read what the order is. A keyboard or a screen reader, which have to reach
 * a button first, are not held up.
 */
export default function UnreadCover({ duration = presses.pause }: { duration?: number }) {
  const [isUnread, setUnread] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setUnread(false), duration)
    return () => clearTimeout(timer)
  }, [duration])
  return isUnread && <View onStartShouldSetResponder={presses.note} style={StyleSheet.absoluteFill} />
}
