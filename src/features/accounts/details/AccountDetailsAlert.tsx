/*
 * Shows an alert with one text field that starts with the account's present name. Whether it is
 * visible, and what happens on accepting or dismissing, comes from the parent and passes straight
 * through to `Alert`.
 */
import { useIntl } from 'react-intl'
import { object, string } from 'yup'
import Alert, { type AlertProps } from '@/ui/dialogs/Alert'
import { validationMessages } from '@/utils/validationMessages'

type Props = { account: { name?: string }; isVisible: boolean; onAccept: (name: string) => void; onDismiss: () => void }

/**
 * Shared by the field's own limit and the schema, so the two can't drift apart.
 */
const longestName = 35

/**
 * The name is trimmed before it is checked: two spaces count as missing, and spaces at the ends
 * don't count towards the 35.
 */
const nameSchema: AlertProps['validationSchema'] = ({ intl, fieldName }) => {
  const messages = validationMessages(intl)
  const tooLong = messages.max({ values: { max: longestName } })
  return object({ [fieldName]: string().trim().required(messages.required()).max(longestName, tooLong) })
}

/** Asks for an account's new name. */
export function DAccountDetailsAlert({ account, ...alert }: Props) {
  const intl = useIntl()
  const name = account.name ?? ''
  return (
    <Alert
      {...alert}
      title={intl.formatMessage({ id: 'app.customize' })}
      description={intl.formatMessage({ id: 'accounts.details.customize' }, { account: name })}
      hasInput
      hasCancel
      defaultValue={name}
      textInputProps={{ maxLength: longestName }}
      validationSchema={nameSchema}
    />
  )
}
DAccountDetailsAlert.displayName = 'Account.Details.Alert'

export default DAccountDetailsAlert
