import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import PinForm from '@/ui/form/FormPin'
import { StepHeading } from './StepHeading'

type Props = {
  count: number
  /** Called when both entries agree. A rejected promise empties the boxes. */
  onSubmit: (pin: string) => unknown
  /** The bank's refusal. */
  errorMessage?: string
  resetErrors: () => void
}

/** Asks for a new PIN, and then for the same again. It stands in its screen's scroll view. */
export function DSetupFormPin({ count, onSubmit, errorMessage, resetErrors }: Props) {
  const intl = useIntl()
  const [chosen, setChosen] = useState<string>()
  const [differs, setDiffers] = useState(false)

  function clearError() {
    setDiffers(false)
    resetErrors()
  }

  function choose(pin?: string) {
    clearError()
    setChosen(pin)
  }

  function confirm(pin: string) {
    if (pin === chosen) return onSubmit(pin)
    setDiffers(true)
    // Empties the boxes even when the message is the one that is already shown.
    return Promise.reject()
  }

  const message = intl.formatMessage({ id: `settings.authentication.pin.${chosen ? 'confirm' : 'new'}` })
  return (
    <>
      <StepHeading title={intl.formatMessage({ id: chosen ? 'pin.title.confirm' : 'pin.access' })} message={message} />
      <View style={styles.form}>
        {chosen ? (
          <>
            <PinForm
              title={message}
              count={count}
              onFill={confirm}
              errorMessage={differs ? intl.formatMessage({ id: 'app.form.match' }) : errorMessage}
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
          <PinForm key="new" title={message} count={count} onFill={choose} />
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
  link: { alignSelf: 'center', marginTop: spacings.sm },
})
