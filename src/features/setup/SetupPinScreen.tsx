/*
 * Sets a PIN by asking for it twice. The first entry is kept in `chosen`, which swaps the first
 * form for the second, and the second entry is sent to the bank once it equals the first. A
 * mismatch is held in local state and a refusal in the store, so both have to be cleared together.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { resetAuthError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { skipSetupPin } from '@/reducers/profiles/actions'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import PinForm from '@/ui/form/FormPin'
import { PIN_LENGTH } from '@/utils/constants'
import { setPin } from './actions'
import { SetupStep } from './SetupStep'
import { StepHeading } from './StepHeading'
import { useSetupStep } from './useSetupStep'

export default function SetupPinScreen() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { userId, goOn } = useSetupStep()
  // The first detailed message wins over the general one. With `coreMessages` of `[]` or none at
  // all, the index gives `undefined` and `message` is shown.
  const refusal = useAppSelector(({ errors: { authentication: error } }) => error.coreMessages?.[0] ?? error.message)
  // Undefined while the first entry is being asked for. Its presence alone decides which titles
  // and which form are drawn.
  const [chosen, setChosen] = useState<string>()
  // Takes precedence over `refusal` in the second form.
  const [differs, setDiffers] = useState(false)

  function clearError() {
    setDiffers(false)
    dispatch(resetAuthError())
  }

  // Takes the first entry. Called without a PIN, it empties `chosen` and so brings the first form
  // back.
  function choose(pin?: string) {
    clearError()
    setChosen(pin)
  }

  // Nothing is sent when the entries differ. If `setPin` rejects, the rejection passes on to the
  // form and `goOn` isn't reached, so the step stays open.
  async function confirm(pin: string) {
    if (pin !== chosen) {
      setDiffers(true)
      // Empties the boxes even when the message is the one that is already shown.
      return Promise.reject()
    }
    await dispatch(setPin(userId, pin))
    goOn()
  }

  // The refusal lives in the store and would outlast this screen, so it is cleared before leading
  // on.
  function skip() {
    clearError()
    goOn(skipSetupPin(userId))
  }

  return (
    <SetupStep testID="setupPin" onNext={skip}>
      <StepHeading
        title={intl.formatMessage({ id: chosen ? 'pin.title.confirm' : 'pin.access' })}
        message={intl.formatMessage({ id: `settings.authentication.pin.${chosen ? 'confirm' : 'new'}` })}
      />
      <View style={styles.form}>
        {chosen ? (
          <>
            <PinForm
              count={PIN_LENGTH}
              onFill={confirm}
              errorMessage={differs ? intl.formatMessage({ id: 'app.form.match' }) : refusal}
              resetErrors={clearError}
            />
            {/* The slip may lie in the first entry, and the bank may refuse that PIN for good. */}
            <Button type="link" testID="chooseAnotherPin" onPress={choose} style={styles.link}>
              <Text type="footnote" color="primary">
                {intl.formatMessage({ id: 'setup.pin.chooseAnother' })}
              </Text>
            </Button>
          </>
        ) : (
          <PinForm key="new" count={PIN_LENGTH} onFill={choose} />
        )}
      </View>
    </SetupStep>
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
  link: { alignSelf: 'center', marginTop: spacings.sm },
})
