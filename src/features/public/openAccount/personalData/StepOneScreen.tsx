import { useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { object } from 'yup'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import Text from '@/ui/base/Text'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import InputField from '@/ui/form/InputField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import Step from '@/ui/form/Step'
import { useAttempt } from '@/ui/screen/useAttempt'
import { requestConfirmationCode } from '../actions'
import type { PersonalData } from '../types'
import { useStepHeader } from '../useStepHeader'
import { DOpenAccountConfirmationModal } from './ConfirmationModal'
import { getIdentificationTypes, getOpenAccountFields, IdentificationType } from './fields'

const nothingEntered: PersonalData = {
  name: '',
  fiscalIdentification: '',
  identificationType: IdentificationType.IDENTITY_CARD,
  identificationNumber: '',
  phoneCountryCode: '',
  phone: '',
  email: '',
}

export default function DOpenAccountStepOne() {
  const intl = useIntl()
  const header = useStepHeader('personalData')
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const params = useParams<'OpenAccountStepOne'>()
  const nextRoute = params.hasMap ? 'OpenAccountMap' : 'OpenAccountStepTwo'
  // The entries whose phone and address are being confirmed. Each "Continue" is a round of its own.
  const [confirming, setConfirming] = useState<{ round: number; entries: PersonalData }>()
  usePreload(nextRoute)

  const fields = useMemo(() => getOpenAccountFields(intl), [intl])
  const schema = useMemo(
    () => object(Object.fromEntries(Object.entries(fields).map(([name, { rule }]) => [name, rule]))),
    [fields],
  )
  const bound = (name: keyof PersonalData) => ({ name, label: fields[name].label })

  async function confirm(entries: PersonalData) {
    if (!(await attempt(dispatch(requestConfirmationCode('SMS', entries.phone))))) return
    setConfirming(last => ({ round: (last?.round ?? 0) + 1, entries }))
  }

  return (
    <>
      <Step
        {...header}
        submitTestID="continue"
        initialValues={nothingEntered}
        validationSchema={schema}
        onSubmit={confirm}
      >
        {({ values, setFieldValue }) => (
          <>
            <Fields>
              <InputField {...bound('name')} />
              <InputField {...bound('fiscalIdentification')} keyboardType="number-pad" />
              <LabelledPicker
                testID="idDocument"
                label={fields.identificationType.label}
                data={getIdentificationTypes(intl)}
                value={values.identificationType}
                onValueChange={type => setFieldValue('identificationType', type)}
                style={styles.picker}
              />
              <InputField {...bound('identificationNumber')} />
              <View style={styles.phone}>
                <View style={styles.countryCode}>
                  <InputField {...bound('phoneCountryCode')} keyboardType="number-pad" maxLength={3} />
                </View>
                <View style={styles.number}>
                  <InputField {...bound('phone')} keyboardType="number-pad" />
                </View>
              </View>
              <InputField {...bound('email')} keyboardType="email-address" />
            </Fields>
            <DOpenAccountRequiredDocuments />
          </>
        )}
      </Step>
      {confirming && (
        <DOpenAccountConfirmationModal
          key={confirming.round}
          phone={confirming.entries.phone}
          email={confirming.entries.email}
          onConfirmationSuccess={({ SMS, EMAIL }) =>
            navigate(nextRoute, { ...params, ...confirming.entries, smsSubmissionId: SMS, emailSubmissionId: EMAIL })
          }
        />
      )}
    </>
  )
}

function DOpenAccountRequiredDocuments() {
  const intl = useIntl()
  return (
    <Banner style={styles.banner}>
      <FormGroup last label={intl.formatMessage({ id: 'openAccount.form.required' })}>
        <Text type="footnote" numberOfLines={0}>
          {intl.formatMessage({ id: 'openAccount.form.requiredMessage' })}
        </Text>
      </FormGroup>
    </Banner>
  )
}

const styles = StyleSheet.create({
  picker: { marginTop: spacings.sm },
  phone: { flexDirection: 'row', columnGap: spacings.sm },
  // Wide enough for its label on the narrowest phone.
  countryCode: { flex: 1, minWidth: 104 },
  number: { flex: 3 },
  banner: { marginTop: 'auto', marginBottom: spacings.sm },
})
