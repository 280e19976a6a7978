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
  const { maxLength, keyboardType, secureTextEntry, autoFocus, placeholder } = field
  const { textInputProps = {}, getInputRef } = inputProps
  const { value: given, defaultValue, multiline = field.multiline } = textInputProps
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
      ...{ maxLength, keyboardType, secureTextEntry, autoFocus, multiline, placeholder },
      ...(multiline ? submitOnDone && { ...enterKey, submitBehavior: 'blurAndSubmit', blurOnSubmit: true } : enterKey),
      ...textInputProps,
      value: controlled ? (value ?? '') : value,
      onChangeText(entered) {
        // A phone's keyboard ends a suggested address with a blank, which would make it wrong.
        const text = keyboardType === 'email-address' ? entered.trim() : entered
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
