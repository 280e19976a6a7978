import { useEffect, useRef, useState } from 'react'
import type { StyleProp, TextInputInstance, ViewStyle } from 'react-native'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { useEnterKey } from './EnterKey'
import type { InputProps } from './Input'

export type CommonFieldProps = {
  testID: string
  label?: string
  /** Shown in place of the note. */
  error?: string
  note?: string
  disabled?: boolean
  resettable?: boolean
  iconLeft?: string
  iconRight?: string
  /** For the kit's `Input`; they beat the text field's own. */
  inputProps?: Partial<InputProps>
  /** Told every typed text, and every `value` that the screen sets. */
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
}: Options) {
  const { textInputProps = {}, getInputRef } = inputProps
  const { value, defaultValue, multiline } = textInputProps
  const input = useRef<TextInputInstance>(null)
  const enterKey = useEnterKey(input, !disabled && textInputProps.editable !== false)
  const [focused, setFocused] = useState(false)
  const [typed, setTyped] = useState(Boolean(defaultValue))

  // A typed text that comes back as `value` is no news.
  const known = useRef(value ?? '')
  const takeValue = useSteadyCallback((text: string) => {
    if (text === known.current) return
    known.current = text
    if (text || reportsEmptiedValue) onValueChange?.(text)
  })
  useEffect(() => takeValue(value ?? ''), [value, takeValue])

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
      ...(!multiline && enterKey),
      ...textInputProps,
      value: controlled ? (value ?? '') : value,
      onChangeText(text) {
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
