import { DRootRouter } from '@/app/RootRouter'
import { storeFactory } from '@/app/storeFactory'
import { authByPassword } from '@/features/access/auth/actions'
import { startup } from '@/features/access/startup/startup'
import { getAccounts } from '@/features/accounts/actions'
import { getUserCategories } from '@/features/accounts/categories/actions'
import { getMovementList } from '@/features/accounts/movements/actions'
import { getCards as getCardsForCash } from '@/features/cardlessWithdrawals/actions'
import { getCards } from '@/features/cards/actions'
import { getChecks } from '@/features/checks/actions'
import { getAccountsExpensesByTime } from '@/features/finances/expenses/actions'
import { getIntegratedPosition } from '@/features/finances/integratedPosition/actions'
import { menus } from '@/features/frame/menu/actions'
import { savedLists } from '@/features/frequentOperations/actions'
import { getServiceEntities } from '@/features/payments/actions'
import { getScheduledPaymentsFilters } from '@/features/payments/agenda/actions'
import { getPendingOperations } from '@/features/pendingOperations/actions'
import { getContacts } from '@/features/public/contacts/actions'
import { getExchangeRates } from '@/features/public/exchange/actions'
import { getNews } from '@/features/public/informations/actions'
import { getMapMarkers } from '@/features/public/map/actions'
import { getOpenAccountConditions } from '@/features/public/openAccount/actions'
import { getTermAccount } from '@/features/savings/deposits/actions'
import { getSavingsList } from '@/features/savings/goals/actions'
import { getCountries } from '@/features/settings/countries/actions'
import { getTransferPeriods } from '@/features/transfers/actions'
import { getBeneficiaries } from '@/features/transfers/beneficiaries/actions'
import { loginOutcome } from '@/mocks/samples'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { changeLocale } from '@/reducers/locales'
import { setSystemSpecs } from '@/reducers/system'

/** No screen fills those of the bank's web front-end, and the others hold little, or something only for a moment. */
const mayStayEmpty = /Web$|^(bankChanges|breadcrumb|errors|reports|requests)$/

/** The store of a customer who has opened every feature of the sandbox bank, on a device with five saved users. */
export async function fullStore(movementCount: number) {
  const { store, persistor } = storeFactory({ component: DRootRouter })
  const { dispatch, getState } = store
  const atFirst: Record<string, unknown> = getState()
  dispatch(changeLocale('PT'))
  await persistor.restored
  await dispatch(startup())
  const { system } = getState()
  dispatch(setSystemSpecs({ ...system, config: { ...system.config, logLevel: 'error' } }))

  const photo = `data:image/jpeg;base64,${'A'.repeat(40_000)}`
  for (const username of ['user0', 'user1', 'user2', 'user3', 'user4']) {
    dispatch(loginOutcome({ username, photo, showPreLoginBalance: true }))
  }
  await dispatch(authByPassword('ana', 'sandbox1', true))
  await dispatch(getAccounts())
  const [accountNumber = ''] = getState().accounts.result.current
  await Promise.all([
    dispatch(getMovementList({ accountNumber, limit: movementCount })),
    dispatch(getUserCategories()),
    dispatch(getCardsForCash()),
    dispatch(getCards()),
    dispatch(getChecks({ accountNumber, limit: 20 })),
    dispatch(getAccountsExpensesByTime(accountNumber, 6)),
    dispatch(getIntegratedPosition()),
    dispatch(menus()),
    dispatch(savedLists.internal.list()),
    dispatch(getServiceEntities()),
    dispatch(getScheduledPaymentsFilters()),
    dispatch(getPendingOperations({ type: 'PENDING', limit: 20 })),
    dispatch(getContacts()),
    dispatch(getExchangeRates({ baseCurrency: 'EUR' })),
    dispatch(getNews()),
    dispatch(getMapMarkers({ channel: 'INT', language: 'PT' })),
    dispatch(getOpenAccountConditions()),
    dispatch(getTermAccount()),
    dispatch(getSavingsList()),
    dispatch(getCountries()),
    dispatch(getTransferPeriods({ number: accountNumber }, 'internal')),
    dispatch(getBeneficiaries()),
  ])

  const { nav, profiles, movements } = getState()
  const lacks = Object.entries(getState())
    .filter(([name, slice]) => slice === atFirst[name] && !mayStayEmpty.test(name))
    .map(([name]) => name)
  if (getCurrentRoute(nav).routeName !== 'Dashboard') lacks.push('a signed-in customer')
  if (profiles.items.length < 5) lacks.push('the saved users')
  if (movements.result.length < movementCount) lacks.push('the long list of movements')
  if (lacks.length > 0) throw new Error(`The store to be measured lacks ${lacks.join(', ')}`)
  return store
}
