import type { SavingStatusBody } from '@/api/records/savings'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import type { StatusParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'
import type {
  CreationChoices,
  CreationEntry,
  EditChoices,
  EditedGoal,
  Move,
  MoveEntry,
  OpenedGoal,
  SavingsCreationParams,
  SavingsOperation,
} from './params'

type SideChoice = OpenedGoal & Preset<{ flow: 'reinforce' | 'mobilize' | 'finish' }>

declare global {
  interface Routes {
    SavingsContainer: undefined
    SavingsSetupStepOne: undefined
    SavingsSetupStepTwo: { account: { number: string; currency: string } }

    SavingsStepZero: CreationEntry
    SavingsStepOne: CreationChoices
    SavingsStepTwo: SavingsCreationParams
    SavingsAutomaticStepThree: SavingsCreationParams
    SavingsSummary: SavingsCreationParams
    SavingsStatus: StatusParams & { savingsType: SavingsOperation; isTransactional?: boolean }

    SavingsEdit: OpenedGoal
    SavingsEditStepZero: OpenedGoal
    SavingsEditStepOne: EditChoices
    SavingsEditStepTwo: EditedGoal
    SavingsEditSummary: EditedGoal
    SavingsEditStatus: StatusParams & Preset<{ savingsType: SavingsOperation; isTransactional?: boolean }>
    SavingsStatusUpdateSummary: OpenedGoal & Pick<SavingStatusBody, 'status'>

    SavingsReinforce: OpenedGoal
    SavingsReinforceStepZero: SideChoice
    SavingsReinforceStepOne: MoveEntry
    SavingsReinforceSummary: Move

    SavingsMobilize: OpenedGoal
    SavingsMobilizeStepZero: SideChoice
    SavingsMobilizeStepOne: MoveEntry
    SavingsMobilizeSummary: Move

    SavingsFinish: OpenedGoal
    SavingsFinishStepZeroContainer: SideChoice
    SavingsFinishStepOneContainer: MoveEntry
    /** With `skipToSummary` the goal holds nothing, and this is the flow's only screen. */
    SavingsFinishSummaryContainer: Move & { skipToSummary?: boolean }
  }
}

const Status = Scene(lazy(() => import('./SavingsStatusScreen')))
const SourceSelector = Scene(lazy(() => import('./move/SourceSelectorScreen')))

const SavingsEdit = createStackNavigator({
  SavingsEditStepZero: { screen: Scene(lazy(() => import('./edit/EditNameScreen'))) },
  SavingsEditStepOne: { screen: Scene(lazy(() => import('./edit/EditGoalScreen'))) },
  SavingsEditStepTwo: { screen: Scene(lazy(() => import('./edit/EditPlanScreen'))) },
  SavingsEditSummary: { screen: Scene(lazy(() => import('./edit/EditSummaryScreen'))) },
  SavingsEditStatus: { screen: Status, params: { savingsType: 'edit' } },
})

const SavingsReinforce = createStackNavigator({
  SavingsReinforceStepZero: { screen: SourceSelector, params: { flow: 'reinforce' } },
  SavingsReinforceStepOne: { screen: Scene(lazy(() => import('./move/ReinforceScreen'))) },
  SavingsReinforceSummary: { screen: Scene(lazy(() => import('./move/ReinforceSummaryScreen'))) },
})

const SavingsMobilize = createStackNavigator({
  SavingsMobilizeStepZero: { screen: SourceSelector, params: { flow: 'mobilize' } },
  SavingsMobilizeStepOne: { screen: Scene(lazy(() => import('./move/MobilizeScreen'))) },
  SavingsMobilizeSummary: { screen: Scene(lazy(() => import('./move/MobilizeSummaryScreen'))) },
})

const SavingsFinish = createStackNavigator({
  SavingsFinishStepZeroContainer: { screen: SourceSelector, params: { flow: 'finish' } },
  SavingsFinishStepOneContainer: { screen: Scene(lazy(() => import('./move/FinishScreen'))) },
  SavingsFinishSummaryContainer: { screen: Scene(lazy(() => import('./move/FinishSummaryScreen'))) },
})

export const Savings = createStackNavigator({
  SavingsContainer: {
    screen: Scene(
      lazy(() => import('./SavingsScreen')),
      { barStyle: 'light-content' },
    ),
  },
  SavingsSetupStepOne: { screen: Scene(lazy(() => import('./setup/AccountScreen'))) },
  SavingsSetupStepTwo: { screen: Scene(lazy(() => import('./setup/TermsScreen'))) },
  SavingsStepZero: { screen: Scene(lazy(() => import('./create/NameScreen'))) },
  SavingsStepOne: { screen: Scene(lazy(() => import('./create/GoalScreen'))) },
  SavingsStepTwo: { screen: Scene(lazy(() => import('./create/InitialAmountScreen'))) },
  SavingsAutomaticStepThree: { screen: Scene(lazy(() => import('./create/PlanScreen'))) },
  SavingsSummary: { screen: Scene(lazy(() => import('./create/CreationSummaryScreen'))) },
  SavingsStatus: { screen: Status },
  SavingsEdit: { screen: SavingsEdit },
  SavingsReinforce: { screen: SavingsReinforce },
  SavingsMobilize: { screen: SavingsMobilize },
  SavingsStatusUpdateSummary: { screen: Scene(lazy(() => import('./edit/StatusUpdateScreen'))) },
  SavingsFinish: { screen: SavingsFinish },
})
