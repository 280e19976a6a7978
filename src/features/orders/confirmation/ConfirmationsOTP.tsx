import { useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { OtpRule } from '@/api/records/configuration'
import { refusalText } from '@/i18n/errorMessages'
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
function useReceivedCode(length: number, isExpected: boolean) {
  const [received, setReceived] = useState<string>()
  useEffect(() => {
    if (!isExpected) return
    return smsReader.readNext(text => {
      // The message may name an account ahead of the code.
      const [code] = text.match(`\\b[0-9]{${length}}\\b`) ?? text.match(`[0-9]{${length}}`) ?? []
      if (code) setReceived(code)
      else debugLog('The SMS holds no code')
    })
  }, [length, isExpected])
  return received
}

type CodeProps = Pick<Props, 'inputSettings' | 'onSubmit'> & { bySms: boolean; whyOver?: string }

function Code({ inputSettings: { length, type }, bySms, whyOver, onSubmit }: CodeProps) {
  const intl = useIntl()
  // Each code that comes too late would cost the customer a try.
  const received = useReceivedCode(length, bySms && whyOver === undefined)
  return (
    <FormOTP
      title={intl.formatMessage({ id: 'confirmations.otp.title' })}
      count={length}
      keyboardType={getKeyboardType(type)}
      values={received}
      errorMessage={whyOver}
      onFill={onSubmit}
    />
  )
}

export function DConfirmationsOTP({ code, inputSettings, enableEmailOTP, onSubmit }: Props) {
  const { duration, secondsLeft, isOver, refusal, destination } = code
  const byEmail = destination === 'EMAIL'
  const intl = useIntl()
  const messages = useAppSelector(state => state.locales.messages)

  const whyOver = refusal
    ? [intl.formatMessage({ id: 'confirmations.otp.notSent' }), refusalText(refusal, messages)].join('\n')
    : intl.formatMessage({ id: 'confirmations.otp.expired' })
  const request = intl.formatMessage({ id: 'confirmations.otp.request' })

  return (
    <>
      <Question type="otp" destination={destination} hideMessage={isOver}>
        {/* A new code starts in empty boxes, with the keyboard up. */}
        <Code
          key={String(isOver)}
          inputSettings={inputSettings}
          bySms={!byEmail}
          whyOver={isOver ? whyOver : undefined}
          onSubmit={onSubmit}
        />
      </Question>
      <View style={styles.footer}>
        {enableEmailOTP && (
          <Switch
            testID="emailOTP"
            leftLabel={intl.formatMessage({ id: 'confirmations.otp.email' })}
            active={byEmail}
            disabled={!isOver}
            onChange={isOn => code.setDestination(isOn ? 'EMAIL' : 'SMS')}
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
