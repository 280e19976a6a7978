import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { OtpRule } from '@/api/records/configuration'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import FormOTP from '@/ui/form/FormOTP'
import Timer from '@/ui/progress/Timer'
import { getKeyboardType } from '@/utils/formatters'

type Props = {
  /** Absent while no code is waiting. */
  inputInfo?: OtpRule
  /** How often a new code may be asked for, counted from the form's opening. */
  recoverLimit: number
  title: string
  message: string
  errorMessage?: string
  resetErrors(): void
  onSubmit(code: string): Promise<unknown>
  onRecover(): void
}

export function DOpenAccountCodeForm({ inputInfo, recoverLimit, message, onSubmit, onRecover, ...group }: Props) {
  const intl = useIntl()
  const [resendsLeft, setResendsLeft] = useState(recoverLimit)
  const [hasWaited, setHasWaited] = useState(false)
  const wait = inputInfo?.expiration ?? 0
  const canResend = inputInfo && resendsLeft > 0 && (hasWaited || wait === 0)

  function recover() {
    setResendsLeft(resendsLeft - 1)
    setHasWaited(false)
    onRecover()
  }

  const label = intl.formatMessage({ id: 'openAccount.confirmation.recover' })
  return (
    <View style={styles.form}>
      {inputInfo && !hasWaited && <Timer key={wait} noDisplay interval={wait} onTimerDone={() => setHasWaited(true)} />}
      {inputInfo?.length ? (
        <FormOTP {...group} count={inputInfo.length} keyboardType={getKeyboardType(inputInfo.type)} onFill={onSubmit} />
      ) : null}
      <Text type="footnote" align="center" numberOfLines={0}>
        {message}
      </Text>
      <Button type="light" testID="recover" disabled={!canResend} onPress={recover} style={styles.button}>
        {resendsLeft > 0 ? `${label} (${resendsLeft})` : label}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, rowGap: spacings.sm, paddingHorizontal: spacings.md, paddingVertical: spacings.md },
  button: { marginTop: 'auto' },
})
