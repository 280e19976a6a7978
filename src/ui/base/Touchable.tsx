import type { ComponentRef, ReactNode, Ref } from 'react'
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useTheme } from '@/theme/Provider'
import { type PressEvent, usePressFilter } from '@/utils/presses'
import { lastPressed } from './lastPressed'

/** The least side of anything that a finger must hit, in layout units. */
export const minimumTarget = 44

export type TouchableProps = Omit<PressableProps, 'children' | 'style' | 'hitSlop' | 'pointerEvents' | 'onPress'> & {
  onPress?: () => void
  /** Takes a second press that follows too soon for a slip of the finger. */
  debouncePress?: boolean
  hitSlop?: Insets
  pointerEvents?: keyof typeof touches
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<ComponentRef<typeof View>>
}

// The browser's press areas answer to the space bar by themselves only when they are buttons.
const choiceRoles: PressableProps['role'][] = ['checkbox', 'combobox', 'radio', 'switch', 'tab']

function PressArea({
  debouncePress = true,
  onPress,
  pointerEvents,
  pressedStyle,
  style,
  children,
  ...props
}: TouchableProps & { pressedStyle?: ViewStyle }) {
  const isMeant = usePressFilter()
  // Only dresses the ring that a browser draws for the keyboard's focus.
  const focusRing = { outlineColor: useTheme().color(), outlineOffset: 2 }

  function press(event?: PressEvent & Pick<GestureResponderEvent, 'currentTarget'>) {
    lastPressed.set(event?.currentTarget)
    // Only a test's press tells nothing of itself.
    if (!event || isMeant(event, { debounce: debouncePress })) onPress?.()
  }

  const pressOnSpace: PressableProps['onKeyDown'] = event => {
    if (event.nativeEvent.key !== ' ' || props.disabled) return
    event.preventDefault()
    event.stopPropagation()
    press(event)
  }

  return (
    <Pressable
      role="button"
      onKeyDown={choiceRoles.includes(props.role) ? pressOnSpace : undefined}
      {...props}
      onPress={press}
      style={({ pressed }) => [focusRing, pointerEvents && touches[pointerEvents], style, pressed && pressedStyle]}
    >
      {Platform.OS === 'web' && props.hitSlop && <TouchMargin {...props.hitSlop} />}
      {children}
    </Pressable>
  )
}

/** Browsers ignore `hitSlop`, but a press on an overhanging child reaches its parent. */
function TouchMargin({ top, bottom, left, right }: Insets) {
  const out = (margin?: number | null) => -(margin ?? 0)
  return (
    <View style={{ position: 'absolute', top: out(top), bottom: out(bottom), left: out(left), right: out(right) }} />
  )
}

function Opacity({ activeOpacity = 0.5, ...props }: TouchableProps & { activeOpacity?: number }) {
  return <PressArea {...props} pressedStyle={{ opacity: activeOpacity }} />
}

function Highlight({
  activeOpacity = 1,
  underlayColor,
  ...props
}: TouchableProps & { activeOpacity?: number; underlayColor?: string }) {
  const theme = useTheme()
  const backgroundColor = underlayColor ?? theme.color('dark', 'lightest')
  return <PressArea {...props} pressedStyle={{ backgroundColor, opacity: activeOpacity }} />
}

const WithoutFeedback: (props: TouchableProps) => ReactNode = PressArea

// Registered styles, because browsers understand the "box-" values in no other form.
const touches = StyleSheet.create({
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
})

export default { Opacity, WithoutFeedback, Highlight }
