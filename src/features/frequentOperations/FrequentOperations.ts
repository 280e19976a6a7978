/*
 * Routes to the saved payments and the saved transfers. Each has a stack of its own with one
 * lazily loaded screen, and a switch navigator chooses between the stacks.
 */
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

declare global {
  // Two names differ by one letter: FrequentTransfersOperations is the switch's route,
  // FrequentTransferOperations the screen inside its stack. None of the four takes parameters.
  interface Routes {
    FrequentPaymentOperations: undefined
    FrequentPaymentOperationsContainer: undefined
    FrequentTransfersOperations: undefined
    FrequentTransferOperations: undefined
  }
}

/**
 * The import stands inside a function, so loading this module doesn't load the screen.
 */
const SavedPayments = lazy(() => import('./SavedPaymentsScreen'))
const SavedTransfers = lazy(() => import('./SavedTransfersScreen'))
const onGradient = { barStyle: 'light-content' } as const

const FrequentPaymentOperationsStack = createStackNavigator({
  FrequentPaymentOperationsContainer: { screen: Scene(SavedPayments, onGradient) },
})

const FrequentTransferOperationsStack = createStackNavigator({
  FrequentTransferOperations: { screen: Scene(SavedTransfers, onGradient) },
})

export const FrequentOperationsRouter = createSwitchNavigator({
  FrequentPaymentOperations: { screen: FrequentPaymentOperationsStack },
  FrequentTransfersOperations: { screen: FrequentTransferOperationsStack },
})
