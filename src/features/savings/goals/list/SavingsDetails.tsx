import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import type { GoalSavingDetails } from '@/api/records/savings'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { navigateTo } from '@/navigation/actions'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import Modal from '@/ui/layers/Modal'
import { writtenDate } from '@/utils/formatters'
import { amountLabel } from '../amountLabel'
import { shortAmount } from '../amounts'
import PerDay from '../plan/PerDay'
import { getDailyAmount } from '../plan/savingsPlanCalculator'
import { getGoals, getSavingsCurrency } from '../selectors'
import { type Operation, operationRoutes } from './operationRoutes'
import SavingsDetailsFooter from './SavingsDetailsFooter'
import SavingsItem from './SavingsItem'

type Props = { details: GoalSavingDetails; isModalVisible: boolean; onModalClose: () => void }

export default function DSavingsDetails({ details, isModalVisible, onModalClose }: Props) {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const goals = useAppSelector(getGoals)
  const permissions = usePermissions()
  const currency = useAppSelector(state => getSavingsCurrency(state, details))

  function begin(operation: Operation) {
    onModalClose()
    dispatch(navigateTo(operationRoutes({ ...details, currency }, goals, permissions)[operation]))
  }

  return (
    <Modal modalVisible={isModalVisible} onModalClose={onModalClose} aria-label={details.name}>
      <Modal.Header
        label={intl.formatMessage({ id: details.transferState === 'none' ? 'savings.manual' : 'savings.automatic' })}
        onModalClose={onModalClose}
      />
      <ScrollView testID="savingDetails" bounces={false} contentContainerStyle={styles.body}>
        <SavingsItem saving={details} />
        {details.transferState === 'scheduled' && <NextTransfer saving={details} />}
      </ScrollView>
      <SavingsDetailsFooter saving={details} onPress={begin} />
    </Modal>
  )
}

function NextTransfer({ saving }: { saving: GoalSavingDetails }) {
  const intl = useIntl()
  const { recurringFrequency = 'monthly', nextRecurringValue, nextTransferDate, objectiveDate } = saving
  const dailyAmount = objectiveDate ? getDailyAmount(objectiveDate, saving.total - saving.currentAmount) : 0

  return (
    <>
      <Divider />
      <RecapColumns>
        <FormGroup label={amountLabel(recurringFrequency, intl)}>
          <Text type="callout">{nextRecurringValue === undefined ? '-' : shortAmount(nextRecurringValue, intl)}</Text>
          <PerDay amount={dailyAmount} />
        </FormGroup>
        <TextGroup
          label={intl.formatMessage({ id: 'savings.transfer.next' })}
          value={writtenDate(nextTransferDate, intl)}
          align="right"
        />
      </RecapColumns>
    </>
  )
}

const styles = StyleSheet.create({
  body: { rowGap: spacings.md, paddingHorizontal: spacings.md, paddingVertical: spacings.xs },
})
