import type { ComponentProps } from 'react'
import { useIntl } from 'react-intl'
import { Platform, TextInput } from 'react-native'
import { presses } from '@/utils/presses'

type Props = ComponentProps<typeof TextInput> & { filled: boolean }

/** The system's own text input, with what has to be mended in it for every field. */
export default function SystemInput({ filled, ...props }: Props) {
  const intl = useIntl()
  const label = props['aria-label']
  // Android's reader says a field's text in place of its label, and then the placeholder. That is not drawn beside a text,
  // and must not show either in the moment after the text was deleted.
  const name = Platform.OS === 'android' &&
    filled &&
    label && { placeholder: label, placeholderTextColor: 'transparent' }

  return (
    <TextInput
      underlineColorAndroid="transparent"
      // By itself the bar above an iPhone's keypad speaks English. It keeps the word of its first drawing.
      inputAccessoryViewButtonLabel={intl.formatMessage({ id: 'app.alert.ok' })}
      onChange={presses.noteTyping}
      {...props}
      {...name}
    />
  )
}
