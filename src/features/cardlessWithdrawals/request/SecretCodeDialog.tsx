import { useIntl } from 'react-intl'
import { object, string } from 'yup'
import Alert, { type AlertProps } from '@/ui/dialogs/Alert'
import { validationMessages } from '@/utils/validationMessages'

const codeSize = 3

const validationSchema: AlertProps['validationSchema'] = ({ intl, fieldName }) => {
  const messages = validationMessages(intl)
  return object({
    [fieldName]: string()
      .required(messages.required())
      .matches(/^\d*$/, messages.number())
      .length(codeSize, messages.length({ values: { length: codeSize } })),
  })
}

type Props = { isVisible: boolean; onAccept: (secretCode: string) => void; onDismiss: () => void }

/** Asks for the digits that the customer will type at the ATM beside the bank's code. */
export default function SecretCodeDialog(props: Props) {
  const intl = useIntl()
  return (
    <Alert
      {...props}
      title={intl.formatMessage({ id: 'cardless.alert.title' })}
      description={intl.formatMessage({ id: 'cardless.alert.text' }, { codeSize })}
      hasInput
      hasCancel
      showError
      validationSchema={validationSchema}
      textInputProps={{ keyboardType: 'numeric', maxLength: codeSize, secureTextEntry: true }}
    />
  )
}
