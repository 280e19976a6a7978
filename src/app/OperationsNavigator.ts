/*
 * Gathers the features behind one tab into a switch navigator, and tells for a route name whether
 * the tab bar shows on that screen. The answer is drawn from the navigator itself: each menu
 * target is opened in a fresh navigation state, and the name of the screen it ends on is noted.
 * That walk happens at the first question, and its result is kept in the module for the later
 * ones.
 */
import { CardlessWithdrawal } from '@/features/cardlessWithdrawals/CardlessWithdrawal'
import { Cards } from '@/features/cards/Cards'
import { RequestCard } from '@/features/cards/request/RequestCard'
import { Checks } from '@/features/checks/Checks'
import { PersonalFinances } from '@/features/finances/expenses/PersonalFinances'
import { IntegratedPosition } from '@/features/finances/integratedPosition/IntegratedPosition'
import { FrequentOperationsRouter } from '@/features/frequentOperations/FrequentOperations'
import { PaymentsRouter } from '@/features/payments/Payments'
import { PendingOperations } from '@/features/pendingOperations/PendingOperations'
import { RequestSavingsRouter } from '@/features/savings/deposits/RequestSavings'
import { Savings } from '@/features/savings/goals/Savings'
import { Settings } from '@/features/settings/Settings'
import { ScheduledTransferRouter } from '@/features/transfers/scheduled/ScheduledTransfers'
import { TransfersRouter } from '@/features/transfers/Transfers'
import { navigate } from '@/navigation/actions'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { createNavigationReducer } from '@/navigation/router'
import Scene from '@/ui/screen/Scene'
import { menuRoutes } from '@/utils/constants'
import { lazy } from '@/utils/lazy'

/**
 * These names merge into the one global `Routes`, where `undefined` means that a route takes no
 * parameters. ExchangeRate is absent because Public declares it, with parameters.
 */
declare global {
  interface Routes {
    Settings: undefined
    IntegratedPosition: undefined
    Checks: undefined
    Transfers: undefined
    Payments: undefined
    CardlessWithdrawal: undefined
    PendingOperations: undefined
    PersonalFinances: undefined
    Savings: undefined
    Cards: undefined
    RequestCard: undefined
    RequestSaving: undefined
    FrequentOperations: undefined
    ScheduledTransfer: undefined
  }
}

const ExchangeRate = lazy(() => import('@/features/public/exchange/ExchangeRateScreen'))

/**
 * Settings has to stay first: Private lights the icon of the tab while the index of the route is
 * 0.
 */
const features = {
  Settings: { screen: Settings },
  IntegratedPosition: { screen: IntegratedPosition },
  Checks: { screen: Checks },
  ExchangeRate: { screen: Scene(ExchangeRate, { barStyle: 'light-content' }) },
  Transfers: { screen: TransfersRouter },
  Payments: { screen: PaymentsRouter },
  CardlessWithdrawal: { screen: CardlessWithdrawal },
  PendingOperations: { screen: PendingOperations },
  PersonalFinances: { screen: PersonalFinances },
  Savings: { screen: Savings },
  Cards: { screen: Cards },
  RequestCard: { screen: RequestCard },
  RequestSaving: { screen: RequestSavingsRouter },
  FrequentOperations: { screen: FrequentOperationsRouter },
  ScheduledTransfer: { screen: ScheduledTransferRouter },
}

/** The features behind the tab "More". Only one exists at a time, and the one that is left starts anew. */
export const OperationsNavigator = createSwitchNavigator(features)

/**
 * Undefined until `isLandingRoute` is first called.
 */
let landingRoutes: string[] | undefined

function findLandingRoutes() {
  const open = createNavigationReducer(OperationsNavigator)
  // Each target starts from an undefined state, so none is influenced by the one before. A target
  // that is itself a router, such as Transfers, yields the name of the screen inside it and not
  // its own.
  const first = Object.values(menuRoutes).map(name => getCurrentRoute(open(undefined, navigate(name))).routeName)
  return [...first, 'Settings', 'RequestCardProductsDetails', 'RequestSavingComponent']
}

/** The tab bar shows on these screens behind "More", and on no other: the first of each menu entry, and a few more. */
export function isLandingRoute(routeName: string) {
  // The walk over all menu entries runs once. Later calls, which come with the drawing of the
  // tabs, only search the list.
  landingRoutes ??= findLandingRoutes()
  return landingRoutes.includes(routeName)
}
