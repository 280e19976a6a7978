/*
 * Draws the same six cases, from empty to disabled, with both `AnimatedTextField` and `TextField`,
 * then two bare inputs. Both components therefore have to accept the same props. The test ids of
 * the six cases occur once in each of the two specimens, so an id alone does not single out a
 * field.
 */
import Button from '@/ui/buttons/Button'
import AnimatedTextField from '@/ui/form/AnimatedTextField'
import Input from '@/ui/form/Input'
import TextField from '@/ui/form/TextField'
import Specimen from '../Specimen'

/**
 * The text goes in as `defaultValue`, so the input keeps its own text and can be edited without
 * any state here.
 */
const holding = (defaultValue: string) => ({ textInputProps: { defaultValue } })
const secret = { visibilityToggle: true, textInputProps: { secureTextEntry: true, defaultValue: 'Secret-2468' } }
const longError = 'The user name or the password is wrong. After two more attempts your access will be blocked.'

/**
 * Gives a button only while the field is focused and empty: `(false, true)` returns the button,
 * while `(true, true)` and `(false, false)` return `false`, for which React draws nothing.
 */
const chooseButton = (filled: boolean, focused: boolean) =>
  focused &&
  !filled && (
    <Button type="rounded" testID="inline" onPress={() => {}}>
      Choose
    </Button>
  )

export default function TextFields() {
  return (
    <>
      {[AnimatedTextField, TextField].map(Field => (
        <Specimen key={Field.displayName} label={Field.displayName ?? ''}>
          <Field testID="empty" label="Description" note="Shown on the beneficiary's statement" resettable />
          <Field testID="filled" label="Name" iconLeft="person" resettable inputProps={holding('Maria Fernandes')} />
          <Field testID="secret" label="Password" inputProps={secret} />
          <Field
            testID="wrong"
            label="Account"
            error="This field is required"
            inputProps={{ renderInline: chooseButton }}
          />
          <Field testID="linked" label="Password" error={longError} hasErrorLink inputProps={secret} />
          <Field testID="disabled" label="Entity" disabled iconRight="search" inputProps={holding('00412')} />
        </Specimen>
      ))}
      <Specimen label="Input">
        <Input testID="underlined" resettable textInputProps={{ placeholder: 'Underlined' }} />
        <Input testID="outlined" outline bold={false} textInputProps={{ placeholder: 'Outlined' }} />
      </Specimen>
    </>
  )
}
