import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import NameStep from '../create/NameStep'
import { countSteps } from '../create/steps'
import { kindOf } from '../selectors'

export default function EditNameScreen() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { saving } = useParams<'SavingsEditStepZero'>()
  usePreload('SavingsEditStepOne', 'SavingsEditStepTwo', 'SavingsEditSummary')

  return (
    <NameStep
      title={intl.formatMessage({ id: 'savings.edit' })}
      step={1}
      maxSteps={({ savingsType }) => countSteps(savingsType)}
      savingsName={saving.name}
      savingsType={kindOf(saving)}
      setupCompleted={false}
      onSubmit={({ savingsName, savingsType }) =>
        navigate('SavingsEditStepOne', { saving, name: savingsName, savingsType })
      }
    />
  )
}
