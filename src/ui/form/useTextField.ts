import { useEffect, useRef, useState } from 'react'
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { useEnterKey } from './EnterKey'
import type { InputProps } from './Input'

export type CommonFieldProps = Pick<
  TextInputProps,
  'value' | 'maxLength' | 'keyboardType' | 'secureTextEntry' | 'autoFocus' | 'multiline' | 'placeholder'
> & {
  testID: string
  label?: string
  /** Shown in place of the note. */
  error?: string
  note?: string
  disabled?: boolean
  resettable?: boolean
  iconLeft?: string
  iconRight?: string
  /** For account numbers, which banks print with blanks. Fields with a keyboard of digits drop them by themselves. */
  withoutBlanks?: boolean
  /** The return key submits the form. Without this it only leads to the next field, or closes the keyboard. */
  submitOnDone?: boolean
  /** For the kit's `Input`; they beat the text field's own. */
  inputProps?: Partial<InputProps>
  /** Told every typed text, and every `value` that the screen sets through `inputProps`. */
  onValueChange?: (text: string) => void
  hasErrorLink?: boolean
  onErrorPress?: () => void
  style?: StyleProp<ViewStyle>
}

const digitKeyboards: TextInputProps['keyboardType'][] = ['numeric', 'number-pad', 'phone-pad']

type Options = Omit<CommonFieldProps, 'style'> & { reportsEmptiedValue: boolean }

/** What both looks of a text field do alike: the state that they show, and the props of their `Input`. */
export function useTextField({
  testID,
  label,
  error,
  note,
  disabled,
  resettable,
  inputProps = {},
  onValueChange,
  reportsEmptiedValue,
  submitOnDone,
  value: held,
  ...field
}: Options) {
  const { keyboardType, secureTextEntry, autoFocus, placeholder } = field
  const { withoutBlanks = digitKeyboards.includes(keyboardType) } = field
  const { textInputProps = {}, getInputRef } = inputProps
  const { value: given, defaultValue, multiline = field.multiline, maxLength = field.maxLength } = textInputProps
  const value = given ?? held
  const input = useRef<TextInputInstance>(null)
  const enterKey = useEnterKey(input, !disabled && textInputProps.editable !== false, submitOnDone)
  const [focused, setFocused] = useState(false)
  const [typed, setTyped] = useState(Boolean(defaultValue))

  // A typed text that comes back as `value` is no news.
  const known = useRef(given ?? '')
  const takeValue = useSteadyCallback((text: string = held ?? '') => {
    if (text === (held ?? known.current)) return
    known.current = text
    // Whoever holds the value must hear of everything that is shown in its place.
    if (text || reportsEmptiedValue || held !== undefined) onValueChange?.(text)
  })
  const mayBeNews = given === undefined || given !== held
  useEffect(() => {
    if (mayBeNews) takeValue(given)
  }, [given, mayBeNews, takeValue])

  // Once the screen has set a value, taking it away means empty, not "whatever the input still holds".
  const [controlled, setControlled] = useState(false)
  if (value !== undefined && !controlled) setControlled(true)

  function clean(text: string) {
    if (withoutBlanks) return text.replace(/\s/g, '').slice(0, maxLength)
    // A phone's keyboard ends a suggested address with a blank, which would make it wrong.
    return keyboardType === 'email-address' ? text.trim() : text
  }

  const props: InputProps = {
    testID,
    disabled,
    resettable,
    ...inputProps,
    getInputRef(instance) {
      input.current = instance
      getInputRef?.(instance)
    },
    textInputProps: {
      'aria-label': label,
      accessibilityHint: error || note,
      ...{ 'aria-invalid': Boolean(error) },
      ...{ keyboardType, secureTextEntry, autoFocus, multiline, placeholder },
      ...(multiline ? submitOnDone && { ...enterKey, submitBehavior: 'blurAndSubmit', blurOnSubmit: true } : enterKey),
      ...textInputProps,
      // The phone would cut a pasted number before its blanks are gone.
      maxLength: withoutBlanks ? undefined : maxLength,
      value: controlled ? (value ?? '') : value,
      onChangeText(entered) {
        const text = clean(entered)
        known.current = text
        setTyped(text !== '')
        onValueChange?.(text)
        textInputProps.onChangeText?.(text)
      },
      onFocus(event) {
        textInputProps.onFocus?.(event)
        setFocused(true)
      },
      onBlur(event) {
        textInputProps.onBlur?.(event)
        setFocused(false)
      },
    },
  }

  return { input: props, focused: focused && !disabled, filled: controlled ? Boolean(value) : typed }
}
