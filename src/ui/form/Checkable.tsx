import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Touchable, { minimumTarget, type TouchableProps } from '@/ui/base/Touchable'

type Props = Omit<TouchableProps, 'role' | 'onPress'> & {
  role: 'switch' | 'checkbox' | 'radio'
  checked: boolean
  onPress: () => void
}

/** The one press area of a switch, a check box or a radio and its label. A pressable row around it hears nothing. */
export default function Checkable({ checked, style, ...props }: Props) {
  return (
    <Touchable.WithoutFeedback debouncePress={false} {...props} aria-checked={checked} style={[styles.row, style]} />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: minimumTarget,
    minHeight: minimumTarget,
    paddingVertical: spacings.xs,
  },
})
