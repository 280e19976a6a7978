import { isValidElement, type PropsWithChildren, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { hasLargeText, StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

type Props = {
  /** Stands at the end of the line, whole: an amount, a badge, a button. */
  beside?: ReactNode
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * A text and what belongs to it. That goes below, and cuts neither, where it would leave no room for the text's longest
 * word, or with large text for the whole text.
 */
export default function Line({ beside, children, style }: Props) {
  const room = hasLargeText() ? undefined : longestWord(children)
  return (
    <View style={[styles.line, style]}>
      <View style={beside ? [styles.text, { flexBasis: room }] : styles.alone}>{children}</View>
      {beside ? <View style={styles.beside}>{beside}</View> : null}
    </View>
  )
}

// A phone's layout can't tell how wide a word is. So it is taken for as wide as its letters usually are in running text.
const letterWidth = scale.vertical(8)
const capitalWidth = scale.vertical(10.5)

const widthOf = (word: string) =>
  [...word].reduce((width, letter) => width + (letter === letter.toLowerCase() ? letterWidth : capitalWidth), 0)

function longestWord(node: ReactNode): number {
  if (typeof node === 'string') return Math.max(...node.split(/[\s/-]+/).map(widthOf))
  if (Array.isArray(node)) return Math.max(0, ...node.map(longestWord))
  return isValidElement<PropsWithChildren>(node) ? longestWord(node.props.children) : 0
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: spacings.xs,
    rowGap: spacings.xxs,
  },
  alone: { flexGrow: 1, flexShrink: 1 },
  // What may also shrink gets no width of its own from a phone's layout, which then never wraps.
  text: { flexGrow: 1, maxWidth: '100%' },
  beside: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, marginLeft: 'auto' },
})
