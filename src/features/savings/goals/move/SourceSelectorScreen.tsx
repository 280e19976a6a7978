import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Step from '@/ui/form/Step'
import { flows, stepsOf } from './flows'

const sources = ['account', 'savings'] as const

/** Whether the other side is an account or another goal. */
export default function DSavingsOperationsSourceSelector() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { flow, saving } = useParams<
    'SavingsReinforceStepZero' | 'SavingsMobilizeStepZero' | 'SavingsFinishStepZeroContainer'
  >()
  const { titleId, operationType, amountRoute } = flows[flow]
  usePreload(amountRoute)

  return (
    <Step<{ source: (typeof sources)[number] }>
      title={intl.formatMessage({ id: titleId })}
      step={1}
      maxSteps={stepsOf()}
      initialValues={{ source: 'account' }}
      submitTestID="continue"
      onSubmit={({ source }) => navigate(amountRoute, { saving, isTransfer: source === 'savings' })}
    >
      {({ values, setFieldValue }) => (
        <Fields>
          <FormGroup label={intl.formatMessage({ id: `savings.label.${operationType}` })}>
            <PillChoice
              options={sources.map(testID => ({
                testID,
                label: intl.formatMessage({ id: `savings.source.${testID}` }),
              }))}
              selectedIndex={sources.indexOf(values.source)}
              onChange={({ testID }) => setFieldValue('source', testID)}
            />
          </FormGroup>
        </Fields>
      )}
    </Step>
  )
}
