import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import { placeholderScreen } from '@/ui/screen/placeholderScreen'

declare global {
  interface Routes {
    TransfersContainer: { frequentOperation?: SavedTransfer; debitAccount?: { number: string } }
    TransfersBeneficiaries: { onAccountSelection: (beneficiary: SavedBeneficiary) => void }
    TransfersFrequentOperations: undefined
    TransfersScheduledQuery: Preset<{ isQueryOnly: true }>
  }
}

export const TransfersRouter = createStackNavigator({
  TransfersContainer: { screen: placeholderScreen('transfers.title') },
  TransfersBeneficiaries: { screen: placeholderScreen('transfers.beneficiaries') },
  TransfersFrequentOperations: { screen: placeholderScreen('transfers.frequentOperations.title') },
  TransfersScheduledQuery: {
    screen: placeholderScreen('transfers.scheduled.query.title'),
    params: { isQueryOnly: true },
  },
})
