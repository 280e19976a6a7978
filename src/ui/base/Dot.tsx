/*
 * Lays a small round mark over the top right corner of its children, in a warning or success
 * colour.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'

type Props = { color?: 'warning' | 'success'; children: ReactNode }

export function DDot({ style, children }: Themed<Props, typeof styles>) {
  // The mark follows the children and so is drawn over them. `style.parent` goes to the mark, not
  // to the container.
  return (
    <View style={style.container}>
      {children}
      <View style={[style.dot, style.parent]} />
    </View>
  )
}
DDot.displayName = 'Dot'

/**
 * Worked out once at load, which suffices because `scale` keeps its factors. A single factor keeps
 * the mark round.
 */
const side = scale.vertical(spacings.sm)

const styles = (theme: Theme, { color = 'warning' }: Props) =>
  StyleSheet.create({
    container: { alignItems: 'flex-end' },
    dot: {
      position: 'absolute',
      top: scale.vertical(-2),
      right: scale.horizontal(-2),
      width: side,
      height: side,
      borderRadius: side / 2,
      borderWidth: scale.vertical(3),
      borderColor: theme.color('white'),
      backgroundColor: theme.color(color),
    },
  })

export default inject(DDot, styles)
