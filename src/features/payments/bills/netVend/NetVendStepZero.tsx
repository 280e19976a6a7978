import { useFormikContext } from 'formik'
import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { number, object } from 'yup'
import type { DebitAccount } from '@/features/accounts/types'
import Text from '@/ui/base/Text'
import PillChoice from '@/ui/buttons/PillChoice'
import AccountBanner from '@/ui/form/AccountBanner'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import InputField from '@/ui/form/InputField'
import StepForm from '@/ui/form/StepForm'
import { validationMessages } from '@/utils/validationMessages'
import { phoneRule } from '../phoneRule'
import { serviceName } from './MeterRecap'

type Props = {
  account: DebitAccount
  onAccountPress: () => void
  services?: readonly string[]
  selectedServiceIndex?: number
  phone?: string
  /** The bank's refusal of the meter's number. */
  errorMessage?: string
  resetErrors?: () => void
  onSubmit: (values: { phone: string; meterNumber: string; service: string }) => unknown
}

export default function DPaymentNetVendStepZero(props: Props) {
  const { services = [], selectedServiceIndex = 0, phone = '', onSubmit } = props
  const intl = useIntl()
  const messages = validationMessages(intl)
  const meterNumber = number().typeError(messages.number()).required(messages.required())

  return (
    <StepForm
      key={JSON.stringify([phone, services, selectedServiceIndex])}
      initialValues={{ phone, meterNumber: '', service: services[selectedServiceIndex] ?? '' }}
      validationSchema={object({ phone: phoneRule(intl), meterNumber })}
      submitTestID="continue"
      disableSubmit={({ service }) => !service}
      onSubmit={values => onSubmit(values)}
    >
      {({ values: { service }, setFieldValue }) => (
        <>
          <MeterRefusal message={props.errorMessage} />
          <AccountBanner account={props.account} onPress={props.onAccountPress} last />
          <Fields>
            <InputField
              name="phone"
              testID="phoneNumber"
              label={intl.formatMessage({ id: 'payments.mobileNumber' })}
              keyboardType="phone-pad"
              maxLength={20}
            />
            <InputField
              name="meterNumber"
              label={intl.formatMessage({ id: 'payments.netvend.meterNumber' })}
              keyboardType="numeric"
              maxLength={11}
              onValueChange={() => props.resetErrors?.()}
            />
            <FormGroup label={intl.formatMessage({ id: 'payments.netvend.serviceType' })} last>
              {services.length > 1 ? (
                <PillChoice
                  options={services.map(label => ({ label }))}
                  selectedIndex={services.indexOf(service)}
                  onChange={({ label }) => setFieldValue('service', label)}
                />
              ) : (
                <Text type="callout">{serviceName(service, intl) || '-'}</Text>
              )}
            </FormGroup>
          </Fields>
        </>
      )}
    </StepForm>
  )
}
DPaymentNetVendStepZero.displayName = 'Payment.NetVent.StepZero'

function MeterRefusal({ message }: { message?: string }) {
  const { setStatus } = useFormikContext()
  useEffect(() => setStatus({ meterNumber: message }), [message, setStatus])
  return null
}
