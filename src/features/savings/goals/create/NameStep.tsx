import { useIntl } from 'react-intl'
import { object } from 'yup'
import Text from '@/ui/base/Text'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import InputField from '@/ui/form/InputField'
import Step from '@/ui/form/Step'
import { requiredRule } from '@/ui/form/textRules'
import type { SavingsType } from '@/utils/constants'
import Hint from '../Hint'

export type NameValues = { savingsName: string; savingsType: SavingsType; initialAmount: boolean }

type Props = Partial<Pick<NameValues, 'savingsName' | 'savingsType'>> & {
  title: string
  step: number
  maxSteps: (values: NameValues) => number
  /** Until then a goal can't start without an initial amount. */
  setupCompleted: boolean
  onSubmit: (values: NameValues) => unknown
}

const kinds = ['manual', 'automatic'] as const

/** A goal's name and kind, and whether it starts with some money. */
export default function DSavingsStepZero({
  savingsName = '',
  savingsType = 'manual',
  setupCompleted,
  onSubmit,
  ...step
}: Props) {
  const intl = useIntl()
  const yes = intl.formatMessage({ id: 'app.yes' })

  return (
    <Step<NameValues>
      {...step}
      initialValues={{ savingsName, savingsType, initialAmount: true }}
      validationSchema={object({ savingsName: requiredRule(intl) })}
      onSubmit={values => onSubmit({ ...values, savingsName: values.savingsName.trim() })}
    >
      {({ values, setFieldValue }) => (
        <>
          <Fields>
            <InputField name="savingsName" label={intl.formatMessage({ id: 'savings.name' })} maxLength={30} />
            <PillChoice
              aria-label={step.title}
              options={kinds.map(kind => ({ kind, label: intl.formatMessage({ id: `savings.${kind}` }) }))}
              selectedIndex={kinds.indexOf(values.savingsType)}
              onChange={({ kind }) => setFieldValue('savingsType', kind)}
            />
          </Fields>
          <Fields>
            <FormGroup label={intl.formatMessage({ id: 'savings.initialAmount' })} last>
              {setupCompleted ? (
                <PillChoice
                  options={[{ label: yes }, { label: intl.formatMessage({ id: 'app.no' }) }]}
                  selectedIndex={values.initialAmount ? 0 : 1}
                  onChange={(_, index) => setFieldValue('initialAmount', index === 0)}
                />
              ) : (
                <Text type="callout">{yes}</Text>
              )}
            </FormGroup>
          </Fields>
          <Hint id="savings.request.message" />
        </>
      )}
    </Step>
  )
}
