import { useState } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { Platform, ScrollView, type TextInputProps, View, type ViewStyle } from 'react-native'
import type { Schema } from 'yup'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import { useTitleRef } from '@/ui/base/Title'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import Modal from '@/ui/layers/Modal'
import { lazy } from '@/utils/lazy'
import { usePressFilter } from '@/utils/presses'

// The alerts of the first screen hold no input, and must not wait for the form widgets.
const AnimatedTextField = lazy(() => import('@/ui/form/AnimatedTextField'))
const InputAmount = lazy(() => import('@/ui/form/InputAmount'))

type CommonProps = {
  title: string
  description?: string
  isVisible?: boolean
  /** An amount is accepted as a text with a point: "12.50". */
  inputType?: 'default' | 'amount'
  /** What the input holds at each opening. */
  defaultValue?: string | number
  textInputProps?: TextInputProps & { minimumFractionDigits?: number }
  /** The rules of a form whose one field is `fieldName`. They must not be asynchronous. */
  validationSchema?: (context: { intl: IntlShape; fieldName: 'input' }) => Pick<Schema, 'validateSync'>
  /** Tells why the input is refused, instead of disabling the accept button. */
  showError?: boolean
  /** Without a cancel button the back button does nothing either, unless `onModalClose` says what. */
  hasCancel?: boolean
  cancelLabel?: string
  acceptLabel?: string
  optionLabel?: string
  onOptionPress?: () => void
  onDismiss?: () => void
  onModalClose?: () => void
  onModalHide?: () => void
}

/** The dialog does not hide itself. Without `onAccept` it has no buttons, and only its owner can close it. */
export type AlertProps = CommonProps &
  (
    | { hasInput: true; onAccept?: (text: string) => void }
    | { hasInput?: false; onAccept?: (defaultValue?: string | number) => void }
  )

type Props = Themed<AlertProps, typeof styles>

export function DAlert(props: Props) {
  const { title, isVisible = false, hasCancel, onDismiss, onModalHide, style } = props
  const { onModalClose = hasCancel ? onDismiss : undefined } = props
  // An opening may come while the last one still fades, and must not find what was typed there.
  const [opening, setOpening] = useState({ isVisible, count: Number(isVisible) })
  if (opening.isVisible !== isVisible) setOpening({ isVisible, count: opening.count + Number(isVisible) })
  // Most are never opened, and two of them stand ready at the start.
  if (opening.count === 0) return null

  return (
    <Modal
      float
      modalVisible={isVisible}
      backdropColor="black"
      backdropOpacity={0.3}
      aria-label={title}
      onModalClose={onModalClose}
      onModalHide={onModalHide}
      style={style.screen}
    >
      <Dialog key={opening.count} {...props} />
    </Modal>
  )
}
DAlert.displayName = 'Alert'

function Dialog({
  title,
  description,
  isVisible,
  hasInput,
  inputType = 'default',
  defaultValue,
  textInputProps,
  validationSchema,
  showError,
  hasCancel,
  cancelLabel,
  acceptLabel,
  optionLabel,
  onOptionPress,
  onAccept,
  onDismiss,
  style,
}: Props) {
  const intl = useIntl()
  const [value, setValue] = useState(String(defaultValue ?? ''))
  const [error, setError] = useState<string>()

  function check(text: string) {
    try {
      // As in every form, an empty field counts as an absent one.
      validationSchema?.({ intl, fieldName: 'input' }).validateSync({ input: text || undefined })
      setError(undefined)
      return true
    } catch (refusal) {
      if (!(refusal instanceof Error) || refusal.name !== 'ValidationError') throw refusal
      setError(refusal.message)
      return false
    }
  }

  function change(text: string) {
    setValue(text)
    check(text)
  }

  function accept() {
    // The input keeps the focus while the dialog fades, and a second Enter would answer twice.
    if (!isVisible || !check(value)) return
    if (hasInput) onAccept?.(value)
    else onAccept?.(defaultValue)
  }

  const question = useTitleRef()
  const isMeant = usePressFilter()
  function acceptByKey() {
    if (isMeant()) accept()
  }

  const button = (testID: string, label: string, onPress?: () => void, refused = false) => (
    <Touchable.Opacity testID={testID} disabled={refused && !showError} onPress={onPress} style={style.button}>
      <Text type="bodybold" color={refused ? 'dark-light' : 'primary'} align="center" numberOfLines={2}>
        {label}
      </Text>
    </Touchable.Opacity>
  )

  return (
    <View role="alertdialog" aria-label={title} style={style.panel}>
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" contentContainerStyle={style.body}>
        {/* One stop for a screen reader, as in the system's own dialogs. */}
        <View ref={question} accessible>
          <Text role="heading" type="headline" align={look.align} numberOfLines={0}>
            {title}
          </Text>
          {description ? (
            <Text type="callout" align={look.align} numberOfLines={0} style={style.description}>
              {description}
            </Text>
          ) : null}
        </View>
        {hasInput && inputType === 'amount' && (
          <InputAmount
            testID="amount"
            aria-label={title}
            blurOnSubmit={false}
            {...textInputProps}
            value={value}
            error={showError ? error : undefined}
            onValueChange={change}
            onDone={acceptByKey}
            style={style.amount}
            containerStyle={style.amountBox}
          />
        )}
        {hasInput && inputType === 'default' && (
          <AnimatedTextField
            testID="alertInput"
            error={showError ? error : undefined}
            onValueChange={change}
            inputProps={{
              visibilityToggle: textInputProps?.secureTextEntry,
              ...(Platform.OS === 'ios' && { outline: true, style: style.inputBox }),
              textInputProps: {
                'aria-label': title,
                autoFocus: true,
                blurOnSubmit: false,
                onSubmitEditing: acceptByKey,
                ...textInputProps,
                value,
              },
            }}
          />
        )}
      </ScrollView>
      {onAccept && (
        <View style={style.footer}>
          {hasCancel && button('alertCancel', cancelLabel ?? intl.formatMessage({ id: 'app.alert.cancel' }), onDismiss)}
          {optionLabel ? button('alertOption', optionLabel, onOptionPress) : null}
          {button('alertAccept', acceptLabel ?? intl.formatMessage({ id: 'app.alert.ok' }), accept, Boolean(error))}
        </View>
      )}
    </View>
  )
}

type Look = { align: 'left' | 'center' } & Record<'panel' | 'body' | 'footer' | 'button', ViewStyle>

const card: Look = {
  align: 'left',
  panel: {
    width: 300,
    padding: spacings.sm,
    paddingBottom: spacings.xs,
    borderRadius: Platform.OS === 'android' ? 3 : spacings.sm,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
  },
  body: { padding: spacings.xs },
  footer: { flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: spacings.xs },
  button: { minWidth: 64, minHeight: minimumTarget, paddingHorizontal: 12 },
}

const frosted: Look = {
  align: 'center',
  panel: { width: 270, borderRadius: 13, backgroundColor: 'rgba(248,248,248,0.98)' },
  body: { padding: spacings.sm },
  footer: { borderTopWidth: 0.5, borderColor: '#A9ADAE' },
  button: { flex: 1, minHeight: Math.max(minimumTarget, scale.vertical(46)), paddingHorizontal: spacings.xs },
}

const look = Platform.OS === 'ios' ? frosted : card

const styles = (theme: Theme) =>
  StyleSheet.create({
    screen: { alignItems: 'center', justifyContent: 'center', marginHorizontal: spacings.sm, overflow: 'visible' },
    panel: { ...look.panel, flexShrink: 1, maxWidth: '100%' },
    body: look.body,
    description: { marginTop: spacings.xs, lineHeight: scale.vertical(20), opacity: 0.75 },
    amount: theme.textSetting('ml'),
    amountBox: { padding: 0 },
    inputBox: { backgroundColor: theme.color('white'), borderColor: theme.color('dark', 'light') },
    footer: { ...look.footer, flexDirection: 'row' },
    button: { ...look.button, justifyContent: 'center' },
  })

export default inject(DAlert, styles)
