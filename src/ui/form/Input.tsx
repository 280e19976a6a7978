import { type ReactNode, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, type TextInputInstance, type TextInputProps, View, type ViewStyle } from 'react-native'
import type { ColorRole } from '@/icons/colorRoles'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import { minimumTarget } from '@/ui/base/Touchable'
import IconButton from '@/ui/buttons/IconButton'
import { focusLine } from './focusLine'
import SystemInput from './SystemInput'
import { staysInField } from './staysInField'

export type InputProps = {
  testID: string
  /** Its `secureTextEntry` is the state at the start; from then on the eye decides. */
  textInputProps?: TextInputProps
  disabled?: boolean
  bold?: boolean
  outline?: boolean
  resettable?: boolean
  resettableIconColor?: ColorRole
  onClear?: () => void
  visibilityToggle?: boolean
  visibilityToggleStyle?: StyleProp<ViewStyle>
  visibilityToggleIconColor?: ColorRole
  renderInline?: (filled: boolean, focused: boolean) => ReactNode
  getInputRef?: (input: TextInputInstance | null) => void
  style?: StyleProp<ViewStyle>
}

// Nothing typed into a bank's form is for the keyboard or the browser to correct or to remember.
const verbatim = { autoCorrect: false, spellCheck: false, autoCapitalize: 'none', autoComplete: 'off' } as const

// In a browser, pressing a button takes the focus from the field, and with it the button, before the click.
const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

export function DInput({
  testID,
  textInputProps = {},
  disabled,
  outline,
  resettable,
  resettableIconColor = 'primary',
  onClear,
  visibilityToggle,
  visibilityToggleStyle,
  visibilityToggleIconColor = 'dark',
  renderInline,
  getInputRef,
  style,
  theme,
}: Themed<InputProps, typeof styles>) {
  const intl = useIntl()
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(getInputRef, () => input.current, [])

  // On a phone the owner's new value reaches a panel one drawing late, and the old one would undo what was just typed.
  const [justTyped, setJustTyped] = useState<string>()
  useLayoutEffect(() => {
    if (justTyped !== undefined) setJustTyped(undefined)
  }, [justTyped])
  const value = textInputProps.value === undefined ? undefined : (justTyped ?? textInputProps.value)

  const [hasFocus, setHasFocus] = useState(false)
  const [typed, setTyped] = useState(Boolean(textInputProps.defaultValue))
  const [hidden, setHidden] = useState(Boolean(textInputProps.secureTextEntry))
  const focused = hasFocus && !disabled
  const filled = value === undefined ? typed : value !== ''

  function onChangeText(text: string) {
    setTyped(text !== '')
    if (textInputProps.value !== undefined) setJustTyped(text)
    textInputProps.onChangeText?.(text)
  }

  function clear() {
    onChangeText('')
    onClear?.()
    input.current?.clear()
    input.current?.focus()
  }

  return (
    <View style={[style.container, style.parent, focused && (outline ? style.ring : style.underline)]}>
      <SystemInput
        {...verbatim}
        filled={filled}
        editable={!disabled}
        aria-disabled={disabled}
        maxFontSizeMultiplier={1.6}
        selectionColor={theme.color()}
        placeholderTextColor={theme.color('dark', 'main', 'primary')}
        {...textInputProps}
        ref={input}
        value={value}
        testID={testID}
        secureTextEntry={hidden}
        style={[style.field, textInputProps.style]}
        onChangeText={onChangeText}
        onFocus={event => {
          if (disabled) return
          setHasFocus(true)
          textInputProps.onFocus?.(event)
        }}
        onBlur={event => {
          if (!staysInField(event)) setHasFocus(false)
          textInputProps.onBlur?.(event)
        }}
      />
      <View
        style={style.accessories}
        {...keepFocus}
        // Android tells of it together with the text's blur, so that nothing is drawn between the two.
        onFocus={() => setHasFocus(true)}
        onBlur={event => !staysInField(event) && setHasFocus(false)}
      >
        {resettable && filled && focused && (
          <IconButton
            testID="clearInput"
            name="search-clear"
            size="xs"
            color={resettableIconColor}
            aria-label={intl.formatMessage({ id: 'app.clear' })}
            onPress={clear}
            {...plainButton}
          />
        )}
        {renderInline?.(filled, focused)}
        {visibilityToggle && (
          <IconButton
            testID="showHide"
            name="eye"
            size="sm"
            active={!hidden}
            color={visibilityToggleIconColor}
            aria-label={intl.formatMessage({ id: hidden ? 'form.show' : 'form.hide' })}
            onPress={() => setHidden(!hidden)}
            style={visibilityToggleStyle}
            {...plainButton}
          />
        )}
      </View>
    </View>
  )
}
DInput.displayName = 'Input'

const plainButton = { noBackground: true, debouncePress: false }

const styles = (theme: Theme, { outline, bold = true, disabled }: InputProps) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      // An empty box has nothing but its border to show where it is.
      borderColor: outline && !disabled ? theme.color('dark', 'main', 'primary') : theme.color('dark', 'lighter'),
      ...(outline
        ? { borderWidth: 1, borderRadius: spacings.xs, paddingHorizontal: spacings.xxs }
        : { borderBottomWidth: 1 }),
    },
    ring: { borderColor: theme.color(), boxShadow: `0 0 0 3px ${theme.color('primary', 'main', 'secondary')}` },
    underline: focusLine(theme),
    field: {
      flex: 1,
      minWidth: 0,
      minHeight: minimumTarget,
      padding: 0,
      ...theme.textSetting('ms'),
      fontFamily: theme.fontFamily(),
      fontWeight: theme.weight(bold ? 'bold' : 'normal'),
      color: theme.color('dark', 'main', disabled ? 'primary' : 'solid'),
      // The container shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    accessories: { flexDirection: 'row', alignItems: 'center' },
  })

export default inject(DInput, styles)
