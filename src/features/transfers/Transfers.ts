/*
 * Names the pages for making a transfer and the params that each one takes. Internal, national and
 * international transfers have a stack of their own, with two form steps and a summary, and all
 * three begin with the same first screen. The outer stack holds these three beside the start page,
 * the shared status page and the lists. A route needs the same name in `Routes` and in its router,
 * since the types check the params and the routers load the screens.
 */
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type {
  InternalTransferBody,
  InternationalTransferBody,
  NationalTransferBody,
  OptionalName,
  TransferRequest,
  TransferResult,
} from '@/api/records/transfers'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import type { StatusParams, SummaryParams } from '@/reducers/confirmations'
import Scene from '@/ui/screen/Scene'
import type { TransferType } from '@/utils/businessConstants'
import { lazy } from '@/utils/lazy'
import type { NationalStepTwoParams, StepOneParams, StepTwoParams } from './params'

/** A summary shows the very body that was sent, beside the figures of the reply. */
type Summary<Body> = StepTwoParams & { body: Body } & SummaryParams<TransferResult>

/** The optional texts that the form showed. */
type Shown = { textNames: OptionalName[] }

/**
 * Merges these routes into the program-wide `Routes` interface. It adds types alone and leaves
 * nothing at run time.
 */
declare global {
  interface Routes {
    /**
     * Both are optional, so the start page can be opened with a saved transfer, with an account or
     * with neither.
     */
    TransfersContainer: { frequentOperation?: SavedTransfer; debitAccount?: { number: string } }

    /**
     * The name of the stack takes the same params as its first step, and so it is with the other
     * two kinds.
     */
    TransfersInternal: StepOneParams
    TransfersInternalStepOne: StepOneParams
    TransfersInternalStepTwo: StepTwoParams
    TransfersInternalSummary: Summary<InternalTransferBody> & Shown

    TransfersExternal: StepOneParams
    TransfersExternalStepOne: StepOneParams
    TransfersExternalStepTwo: NationalStepTwoParams
    /**
     * Category and motive travel beside the body as optional texts. The form header leaves both
     * out for an urgent transfer.
     */
    TransfersExternalSummary: Summary<NationalTransferBody> & Shown & { category?: string; motive?: string }

    TransfersInternational: StepOneParams
    TransfersInternationalStepOne: StepOneParams
    TransfersInternationalStepTwo: StepTwoParams
    TransfersInternationalSummary: Summary<InternationalTransferBody>

    /**
     * One status page serves the three kinds, so `type` has to say which it was. `fields` holds
     * the request together with the account it was paid from, which the page needs to show the
     * payer and to offer saving the transfer.
     */
    TransfersStatus: StatusParams<TransferResult> & {
      type: TransferType
      isRecurring: boolean
      reusing: boolean
      fields: TransferRequest & { originAccount: string }
    }
    /**
     * The choice is handed back through a callback. A function can't be written as JSON, so these
     * params can't be stored and restored that way.
     */
    TransfersBeneficiaries: { onAccountSelection: (beneficiary: SavedBeneficiary) => void }
    TransfersFrequentOperations: undefined
    /**
     * The value is preset in the router below.
     */
    TransfersScheduledQuery: Preset<{ isQueryOnly: true }>
  }
}

/**
 * Shared by the three stacks. The screen tells the kinds apart by the `type` in its params.
 */
const StepOne = Scene(lazy(() => import('./TransfersStepOneScreen')))

/**
 * The first screen leads to the later steps by these names and preloads them, so a renamed route
 * must be renamed in its `furtherSteps` too.
 */
const TransfersInternalRouter = createStackNavigator({
  TransfersInternalStepOne: { screen: StepOne },
  TransfersInternalStepTwo: { screen: Scene(lazy(() => import('./internal/InternalStepTwoScreen'))) },
  TransfersInternalSummary: { screen: Scene(lazy(() => import('./internal/InternalSummaryScreen'))) },
})

/**
 * The routes say external where the transfer's `type` and the folder say national.
 */
const TransfersExternalRouter = createStackNavigator({
  TransfersExternalStepOne: { screen: StepOne },
  TransfersExternalStepTwo: { screen: Scene(lazy(() => import('./national/NationalStepTwoScreen'))) },
  TransfersExternalSummary: { screen: Scene(lazy(() => import('./national/NationalSummaryScreen'))) },
})

// Nothing leads here in this edition: the first screen turns a destination abroad away.
const TransfersInternationalRouter = createStackNavigator({
  TransfersInternationalStepOne: { screen: StepOne },
  TransfersInternationalStepTwo: { screen: Scene(lazy(() => import('./international/InternationalStepTwoScreen'))) },
  TransfersInternationalSummary: { screen: Scene(lazy(() => import('./international/InternationalSummaryScreen'))) },
})

/**
 * The status page lies beside the three stacks and not inside one, so that each kind can end
 * there.
 */
export const TransfersRouter = createStackNavigator({
  TransfersContainer: {
    screen: Scene(
      lazy(() => import('./start/TransfersScreen')),
      { barStyle: 'light-content' },
    ),
  },
  TransfersInternal: { screen: TransfersInternalRouter },
  TransfersExternal: { screen: TransfersExternalRouter },
  TransfersInternational: { screen: TransfersInternationalRouter },
  TransfersStatus: { screen: Scene(lazy(() => import('./TransfersStatusScreen'))) },
  TransfersBeneficiaries: { screen: Scene(lazy(() => import('./beneficiaries/BeneficiariesScreen'))) },
  TransfersFrequentOperations: {
    screen: Scene(lazy(() => import('@/features/frequentOperations/TransfersFrequentOperationsScreen'))),
  },
  TransfersScheduledQuery: {
    screen: Scene(lazy(() => import('./scheduled/ScheduledTransfersScreen'))),
    params: { isQueryOnly: true },
  },
})
