/*
 * Renders the form for the second step of an international transfer: optional texts, who bears the
 * costs, and the destination bank, given either by SWIFT code or by name and address. The starting
 * values are derived from the props, and the rules follow the values as they change. Sending is
 * left to the caller, who gets the values through onSubmit.
 */
import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { InternationalTransferBody } from '@/api/records/transfers'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Optional from '@/ui/form/Optional'
import StepForm from '@/ui/form/StepForm'
import Switch from '@/ui/form/Switch'
import { emailRule, requiredRule } from '@/ui/form/textRules'
import { OptionalFields, optionalNames, TransferField, textsOf } from '../fields'
import type { StepTwoParams } from '../params'
import TransfersFormHeader from '../TransfersFormHeader'
import { costBearers, costLabels } from './costs'

/**
 * The part of the request body that this form supplies. The caller adds the three fields left out.
 */
export type InternationalValues = Omit<InternationalTransferBody, 'amount' | 'currency' | 'destinationAccount'>

type Props = Omit<StepTwoParams, 'type' | 'schedule' | 'reusing'> & {
  onSubmit: (values: InternationalValues) => unknown
}

/**
 * A SWIFT code takes precedence: if the params hold one and a bank name as well, useSwift starts
 * true and the name and address start empty. A cost bearer that is missing or not on offer becomes
 * 'OUR'. The email is set after the other texts because textsOf would turn a missing one into an
 * empty string, and the beneficiary's own would then never be used.
 */
const startOf = ({ hasOptional, optional, beneficiary, swift = '', ...bank }: Props): InternationalValues => ({
  hasOptional,
  expensesDetails: costBearers.find(code => code === optional.expensesDetails) ?? 'OUR',
  useSwift: Boolean(swift),
  swift,
  bankName: swift ? '' : (bank.bankName ?? ''),
  bankAddress: swift ? '' : (bank.bankAddress ?? ''),
  ...textsOf(optionalNames('international'), optional, { beneficiaryName: beneficiary?.name }),
  beneficiaryEmail: optional.beneficiaryEmail ?? beneficiary?.email,
})

export default function DTransfersInternationalStepTwo(props: Props) {
  const { debitAccount, creditAccount, amount, onSubmit } = props
  const intl = useIntl()
  const required = requiredRule(intl)
  // Just the fields on view are required. A rule for the hidden ones would block the form with an
  // error that has no field to appear at.
  const schemaOf = ({ useSwift }: InternationalValues) =>
    object({
      beneficiaryEmail: emailRule(intl),
      ...(useSwift ? { swift: required } : { bankName: required, bankAddress: required }),
    })
  // Must keep the order of costBearers, because the pills and the codes are matched by index:
  // choosing pill 1 sets 'BEN'.
  const costs = costBearers.map(code => ({ testID: code, label: intl.formatMessage({ id: costLabels[code] }) }))

  // Flipping the SWIFT switch empties all three bank fields in the same update, so nothing typed
  // into a field that is now hidden gets submitted. Flipping it back does not restore the text.
  return (
    <StepForm initialValues={startOf(props)} validationSchema={schemaOf} onSubmit={onSubmit}>
      {({ values, setValues, setFieldValue }) => (
        <>
          <TransfersFormHeader {...{ debitAccount, creditAccount, amount }} />
          <Optional name="hasOptional" label={intl.formatMessage({ id: 'transfers.optional' })}>
            <OptionalFields type="international" />
          </Optional>
          <Fields>
            <FormGroup label={intl.formatMessage({ id: 'transfers.international.costs' })} last>
              <PillChoice
                options={costs}
                selectedIndex={costBearers.indexOf(values.expensesDetails)}
                onChange={(_, index) => setFieldValue('expensesDetails', costBearers[index])}
              />
            </FormGroup>
            <FormGroup
              label={intl.formatMessage({ id: 'transfers.international.destination' })}
              labelSideContent={
                <Switch
                  testID="useSwift"
                  leftLabel={intl.formatMessage({ id: 'transfers.swift' })}
                  active={values.useSwift}
                  onChange={useSwift => setValues({ ...values, useSwift, swift: '', bankName: '', bankAddress: '' })}
                />
              }
              last
            >
              {values.useSwift && <TransferField name="swift" maxLength={11} />}
              {!values.useSwift && <TransferField name="bankName" maxLength={35} />}
              {!values.useSwift && <TransferField name="bankAddress" maxLength={105} />}
            </FormGroup>
          </Fields>
        </>
      )}
    </StepForm>
  )
}
DTransfersInternationalStepTwo.displayName = 'Transfers.International.StepTwo'
