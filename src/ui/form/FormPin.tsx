import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CodeBox from './CodeBox'
import InputGroup, { type InputGroupProps } from './InputGroup'

export type PinFormProps = Pick<
  InputGroupProps<unknown>,
  'title' | 'errorMessage' | 'resetErrors' | 'onErrorPress' | 'hasErrorDetails'
> & {
  count: number
  /** Return the request's promise: the boxes take no input until it has settled. */
  onFill: (pin: string) => unknown
  inputStyle?: StyleProp<ViewStyle>
}

export default function PinForm({ count, onFill, inputStyle, ...group }: PinFormProps) {
  const theme = useTheme()
  return (
    <View style={styles.row}>
      <InputGroup
        {...group}
        data={Array.from({ length: count })}
        onSubmit={digits => onFill(digits.join(''))}
        renderItem={(boxes, index) => (
          <CodeBox
            boxes={boxes}
            index={index}
            testID={`inputPin${index}`}
            textInputProps={{ keyboardType: 'numeric', style: theme.textSetting('lg') }}
            style={[styles.box, { backgroundColor: theme.color('white') }, inputStyle]}
          />
        )}
      />
    </View>
  )
}
PinForm.displayName = 'PinForm'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  box: {
    width: spacings.xxl + spacings.xs,
    minHeight: scale.vertical(spacings.xxl),
    marginBottom: spacings.sm,
    marginHorizontal: spacings.xxs,
  },
})
