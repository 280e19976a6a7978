import { useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { OtpRule } from '@/api/records/configuration'
import { errorText } from '@/i18n/errorMessages'
import { debugLog } from '@/platform/debugLog'
import { smsReader } from '@/platform/smsReader'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import FormOTP from '@/ui/form/FormOTP'
import Switch from '@/ui/form/Switch'
import { getKeyboardType } from '@/utils/formatters'
import Question from './Question'
import type { OneTimeCode } from './useOneTimeCode'

type Props = {
  code: OneTimeCode
  inputSettings: OtpRule
  enableEmailOTP?: boolean
  onSubmit: (code: string) => unknown
}

/** Of the next SMS, the first number of `length` digits, else the beginning of the first longer one. */
function useReceivedCode(length: number) {
  const [received, setReceived] = useState<string>()
  useEffect(
    () =>
      smsReader.readNext(text => {
        // The message may name an account ahead of the code.
        const [code] = text.match(`\\b[0-9]{${length}}\\b`) ?? text.match(`[0-9]{${length}}`) ?? []
        if (code) setReceived(code)
        else debugLog('The SMS holds no code')
      }),
    [length],
  )
  return received
}

export function DConfirmationsOTP({ code, inputSettings, enableEmailOTP, onSubmit }: Props) {
  const { duration, secondsLeft, isOver, refusal, destination } = code
  const intl = useIntl()
  const messages = useAppSelector(state => state.locales.messages)
  const received = useReceivedCode(inputSettings.length)

  const whyOver = refusal
    ? [intl.formatMessage({ id: 'confirmations.otp.notSent' }), errorText(refusal, messages)].join('\n').trim()
    : intl.formatMessage({ id: 'confirmations.otp.expired' })
  const request = intl.formatMessage({ id: 'confirmations.otp.request' })

  return (
    <>
      <Question type="otp" hideMessage={isOver}>
        <FormOTP
          // A new code starts in empty boxes, with the keyboard up.
          key={String(isOver)}
          count={inputSettings.length}
          keyboardType={getKeyboardType(inputSettings.type)}
          values={received}
          errorMessage={isOver ? whyOver : undefined}
          onFill={onSubmit}
        />
      </Question>
      <View style={styles.footer}>
        {enableEmailOTP && (
          <Switch
            testID="emailOTP"
            leftLabel={intl.formatMessage({ id: 'confirmations.otp.email' })}
            active={destination === 'EMAIL'}
            disabled={!isOver}
            onChange={byEmail => code.setDestination(byEmail ? 'EMAIL' : 'SMS')}
          />
        )}
        <Button.Progress
          testID="requestOTP"
          invert
          progressProps={{ 'aria-label': intl.formatMessage({ id: 'confirmations.otp.wait' }) }}
          duration={duration}
          counter={secondsLeft}
          disabled={!isOver}
          onPress={code.request}
        >
          {secondsLeft > 0 ? `${request} (${secondsLeft})` : request}
        </Button.Progress>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  footer: { marginTop: 'auto', rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingBottom: spacings.md },
})

export default DConfirmationsOTP
