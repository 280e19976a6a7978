import { type TextInputProps, View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CodeBox from './CodeBox'
import type { PinFormProps } from './FormPin'
import InputGroup from './InputGroup'

type Props = PinFormProps & {
  /** A code that has arrived: it fills the boxes, which hand it over. */
  values?: string
  keyboardType?: TextInputProps['keyboardType']
}

/** Up to six boxes fit a line. A longer code is halved, so that no box stands alone. */
const boxesPerLine = (count: number) => Math.max(count <= 6 ? count : Math.ceil(count / 2), 4)

export default function FormOTP({ count, onFill, inputStyle, keyboardType = 'numeric', ...group }: Props) {
  const textInputProps = { keyboardType, autoComplete: 'one-time-code', style: useTheme().textSetting('lg') } as const
  return (
    <View style={styles.row}>
      <InputGroup
        {...group}
        data={Array.from({ length: count })}
        onSubmit={characters => onFill(characters.join(''))}
        renderItem={(boxes, index) => (
          <View style={[styles.place, { width: `${Math.floor(100 / boxesPerLine(count))}%` }]}>
            <CodeBox
              boxes={boxes}
              index={index}
              testID={`inputPin${index}`}
              textInputProps={textInputProps}
              style={[styles.box, inputStyle]}
            />
          </View>
        )}
      />
    </View>
  )
}
FormOTP.displayName = 'Form.OTP'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  place: { paddingHorizontal: spacings.xxs, marginBottom: spacings.sm },
  box: { minHeight: scale.vertical(spacings.xxl) },
})
