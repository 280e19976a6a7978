/*
 * Shows all that the applicant has entered, attached and chosen, and sends it once confirmed.
 * Everything is read from the route's params, which the earlier steps have filled; nothing is kept
 * here. The same params are used in two ways: shown is a copy made for reading, while submit takes
 * the raw values.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import SummaryRows from '@/features/orders/transaction/summary/SummaryRows'
import { LocationItem } from '@/features/public/map/LocationItem'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import FormGroup from '@/ui/form/FormGroup'
import { submitOpenAccount } from './actions'
import { attachedOf, filesToSend } from './documents/attachments'
import { DOpenAccountDocumentOpener } from './documents/DocumentOpener'
import { getIdentificationTypes, getOpenAccountFields } from './personalData/fields'
import { useStepHeader } from './useStepHeader'

/**
 * The order here is the order on the screen. Each name has to exist both among the fields, for its
 * label, and in shown, for its value.
 */
const rows = ['name', 'email', 'identificationType', 'identificationNumber', 'phone', 'fiscalIdentification'] as const

export default function DOpenAccountSummary() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { title, maxSteps } = useStepHeader('summary')
  const params = useParams<'OpenAccountSummary'>()
  usePreload('OpenAccountStatus')

  const fields = getOpenAccountFields(intl)
  // The params hold the code of the identification type, such as '001', and this finds the entry
  // that has its label. A code that is not in the list leaves the row without a value.
  const kind = getIdentificationTypes(intl).find(({ value }) => value === params.identificationType)
  // Replaces the code in a copy, so that params still hold it when submit reads it.
  const shown = { ...params, identificationType: kind?.label }
  const attached = attachedOf(params)
  const { bankCounter } = params

  // The fields are named one by one because params also hold the document lists and the whole
  // counter, which do not belong in the request as they are. A new field has to be added here to
  // be sent. The counter goes as its id in text, so 12 becomes '12', and branch stays undefined
  // without one.
  const submit = () =>
    dispatch(
      submitOpenAccount({
        name: params.name,
        email: params.email,
        phone: params.phone,
        phoneCountryCode: params.phoneCountryCode,
        identificationNumber: params.identificationNumber,
        identificationType: params.identificationType,
        fiscalIdentification: params.fiscalIdentification,
        files: filesToSend(params),
        smsSubmissionId: params.smsSubmissionId,
        emailSubmissionId: params.emailSubmissionId,
        branch: bankCounter && String(bankCounter.id),
      }),
    )

  // A group without content is left out together with its label. Documents without a file have
  // already been dropped by attachedOf.
  const details = (
    <>
      <SummaryRows rows={rows.map(name => ({ label: fields[name].label, value: shown[name] }))} />
      <View style={styles.groups}>
        {bankCounter && (
          <FormGroup label={intl.formatMessage({ id: 'openAccount.counter' })}>
            <LocationItem
              name={bankCounter.name}
              address={[bankCounter.address?.street, bankCounter.address?.city].filter(Boolean).join(' ')}
            />
          </FormGroup>
        )}
        {attached.length > 0 && (
          <FormGroup last label={intl.formatMessage({ id: 'openAccount.documents' })}>
            {attached.map(({ id, description, files }) =>
              files.map(file => (
                <DOpenAccountDocumentOpener key={id} attachment={file}>
                  {description}
                </DOpenAccountDocumentOpener>
              )),
            )}
          </FormGroup>
        )}
      </View>
    </>
  )

  return <SummaryScreen title={title} steps={maxSteps} DetailsComponent={details} onSubmit={submit} />
}

const styles = StyleSheet.create({ groups: { paddingHorizontal: spacings.md } })
