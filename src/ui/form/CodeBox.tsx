import { useIntl } from 'react-intl'
import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme/Provider'
import Input from './Input'
import type { Boxes } from './InputGroup'

type Props = {
  /** What the `InputGroup` hands to `renderItem`. */
  boxes: Boxes
  index: number
  testID: string
  textInputProps?: TextInputProps
  style?: StyleProp<ViewStyle>
}

/** One secret character of an `InputGroup`. It has no length limit, which would cut a pasted or fast-typed code. */
export default function CodeBox({ boxes, index, testID, textInputProps, style }: Props) {
  const intl = useIntl()
  const digitsOnly = textInputProps?.keyboardType === 'numeric'
  const label = textInputProps?.['aria-label'] ?? intl.formatMessage({ id: 'form.character' }, { position: index + 1 })

  function onChangeText(text: string) {
    // Pasted texts and desktop keyboards are not held to the keypad.
    const taken = digitsOnly ? text.replace(/\D/g, '') : text
    if (taken || !text) boxes.handleChange(index)(taken)
  }

  return (
    <Input
      outline
      testID={testID}
      style={[styles.box, style]}
      getInputRef={boxes.setInputRef(index)}
      textInputProps={{
        secureTextEntry: true,
        autoFocus: index === 0,
        selectTextOnFocus: true,
        // Without a type an iPhone's keypad has no key to close it.
        returnKeyType: 'done',
        placeholder: boxes.isFilled(index) ? '•' : undefined,
        placeholderTextColor: useTheme().color('dark'),
        ...textInputProps,
        'aria-label': index === 0 && boxes.title ? `${boxes.title}, ${label}` : label,
        style: [styles.text, textInputProps?.style],
        value: boxes.valueAt(index),
        onKeyPress: boxes.handleKeyPress(index),
        onFocus: boxes.handleFocus(index),
        onChangeText,
      }}
    />
  )
}

const styles = StyleSheet.create({ box: { paddingHorizontal: 0 }, text: { textAlign: 'center' } })
