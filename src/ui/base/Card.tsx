/*
 * Draws a white surface around its children, in one of several looks, and makes it pressable on
 * request. `touch` picks the element that carries the surface, while `type` only affects the
 * style. The same props and style go to whichever element is chosen, so the look does not depend
 * on how the card is pressed.
 */
import type { ReactNode, Ref } from 'react'
import { View, type ViewInstance, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import type { ValueOf } from '@/utils/valueOf'
import Touchable from './Touchable'

const CARD_TYPES = {
  BORDERED: 'bordered',
  BORDEREDLAST: 'bordered-last',
  SHADOW: 'shadow',
  MODAL: 'modal',
  MODALFLAT: 'modal-flat',
  FLAT: 'flat',
} as const

export type CardType = ValueOf<typeof CARD_TYPES>

type Props = {
  type?: CardType
  /** A "simple" card takes no press. */
  touch?: 'simple' | 'opacity' | 'highlight'
  onPress?: () => void
  activeOpacity?: number
  underlayColor?: string
  testID?: string
  'aria-label'?: string
  ref?: Ref<ViewInstance>
  children?: ReactNode
}

/**
 * `type` and `theme` are taken out by name so that they do not travel on to the native view with
 * the rest, which includes `ref`, `testID` and the children.
 */
export function DCard({
  touch = 'simple',
  onPress,
  activeOpacity,
  underlayColor,
  type: _type,
  theme: _theme,
  style,
  ...props
}: Themed<Props, typeof styles>) {
  const surface = { ...props, style: [style.card, style.parent] }
  if (touch === 'simple') return <View {...surface} />

  if (touch === 'opacity') return <Touchable.Opacity {...surface} onPress={onPress} activeOpacity={activeOpacity} />
  // Not dimmed as well: the underlay is the ground of the card itself, and would fade with it.
  return <Touchable.Highlight {...surface} onPress={onPress} underlayColor={underlayColor} />
}
DCard.displayName = 'Card'

/**
 * Each look states only what differs from the plain card. `modal` squares the two lower corners
 * and keeps the upper ones round.
 */
function looks(theme: Theme): Record<CardType, ViewStyle> {
  // A blur is twice the shadow's radius.
  const shadow = (drop: number) => `0 ${drop}px 16px ${theme.color('dark', 'main', 'primary')}`
  // The scaling leaves `borderTopWidth` alone, so this line stays 1 thick on each device.
  const bordered = { borderTopWidth: 1, borderColor: theme.color('dark', 'lighter'), borderRadius: 0 }
  return {
    bordered,
    'bordered-last': { ...bordered, borderBottomWidth: 1 },
    shadow: { boxShadow: shadow(0) },
    modal: { boxShadow: shadow(8), borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    'modal-flat': { boxShadow: shadow(8), borderRadius: 0 },
    flat: { marginVertical: 1, borderRadius: 0 },
  }
}

/**
 * The look is spread last, so its radius of 0 beats the card's own. Without a type the card is
 * plain, with no line or shadow.
 */
const styles = (theme: Theme, { type }: Props) =>
  StyleSheet.create({
    card: { borderRadius: spacings.xs, backgroundColor: theme.color('white'), ...(type && looks(theme)[type]) },
  })

/**
 * The names hang on the themed component, so a caller needs one import for both.
 */
export default Object.assign(inject(DCard, styles), { CARD_TYPES })
