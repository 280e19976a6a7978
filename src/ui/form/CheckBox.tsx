import { type ReactNode, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import Checkable from './Checkable'
import CheckMark from './CheckMark'

const sides = { sm: 16, md: 18, lg: 20 } as const

type Props = {
  /** Without it, the box keeps its own state. */
  active?: boolean
  /** Told the state that the customer asks for. */
  onPress: (active: boolean) => void
  label?: string
  'aria-label'?: string
  size?: keyof typeof sides
  disabled?: boolean
  debouncePress?: boolean
  /** Drawn after the label. */
  children?: ReactNode
  testID?: string
  style?: StyleProp<ViewStyle>
}

export function DCheckBox({
  active: given,
  onPress,
  label,
  size = 'lg',
  children,
  style,
  theme: _,
  ...props
}: Themed<Props, typeof styles>) {
  const [own, setOwn] = useState(false)
  const active = given ?? own

  function flip() {
    setOwn(!active)
    onPress(!active)
  }

  return (
    <Checkable role="checkbox" {...props} checked={active} onPress={flip} style={[style.row, style.parent]}>
      <CheckMark active={active} side={sides[size]} />
      {label ? (
        <Text numberOfLines={0} style={style.label}>
          {label}
        </Text>
      ) : null}
      {children ? <View style={style.label}>{children}</View> : null}
    </Checkable>
  )
}
DCheckBox.displayName = 'CheckBox'

const styles = (_: Theme, { disabled }: Props) =>
  StyleSheet.create({
    row: { opacity: disabled ? 0.4 : 1 },
    label: { flexShrink: 1, marginLeft: spacings.sm },
  })

export default inject(DCheckBox, styles)
