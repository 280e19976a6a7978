import { isDeepStrictEqual } from 'node:util'
import { CONFIRMATION_ERROR_CODE } from '@/api/apiError'
import type { RequestAction } from '@/api/requestAction'
import { authByFingerPrint, authByPassword, authByPin } from '@/features/access/auth/actions'
import { logout } from '@/features/access/auth/logout'
import { getUsersDetails } from '@/features/access/profiles/actions'
import { welcomeProfile } from '@/features/access/profiles/welcomeProfile'
import { getSensitiveInfo, getUserPermissions } from '@/features/access/session/actions'
import { getBankConfig } from '@/features/access/startup/getBankConfig'
import * as accounts from '@/features/accounts/actions'
import { getUserCategories } from '@/features/accounts/categories/actions'
import { getMovementDetails, getMovementList } from '@/features/accounts/movements/actions'
import * as cardless from '@/features/cardlessWithdrawals/actions'
import * as cards from '@/features/cards/actions'
import * as checks from '@/features/checks/actions'
import * as expenses from '@/features/finances/expenses/actions'
import { getIntegratedPosition } from '@/features/finances/integratedPosition/actions'
import { menus } from '@/features/frame/menu/actions'
import { savedLists } from '@/features/frequentOperations/actions'
import * as payments from '@/features/payments/actions'
import * as agenda from '@/features/payments/agenda/actions'
import * as bills from '@/features/payments/bills/actions'
import * as pending from '@/features/pendingOperations/actions'
import { getContacts } from '@/features/public/contacts/actions'
import { getExchangeRates } from '@/features/public/exchange/actions'
import * as informations from '@/features/public/informations/actions'
import { getMapMarkers } from '@/features/public/map/actions'
import * as openAccount from '@/features/public/openAccount/actions'
import * as deposits from '@/features/savings/deposits/actions'
import * as goals from '@/features/savings/goals/actions'
import { getCountries } from '@/features/settings/countries/actions'
import * as transfers from '@/features/transfers/actions'
import * as beneficiaries from '@/features/transfers/beneficiaries/actions'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getActiveRoutes } from '@/navigation/getCurrentRoute'
import { clear } from '@/reducers/clear'
import type { AppThunk } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { denormalize } from '@/utils/normalize'
import { errorResponse, type Replies } from './cannedBank'
import { accountsFixtures } from './features/accountsFixtures'
import { authFixtures } from './features/authFixtures'
import { bankFixtures } from './features/bankFixtures'
import { beneficiariesFixtures } from './features/beneficiariesFixtures'
import { cardlessWithdrawalsFixtures } from './features/cardlessWithdrawalsFixtures'
import { cardProductsReply, cardsFixtures } from './features/cardsFixtures'
import { categoriesFixtures } from './features/categoriesFixtures'
import { checksFixtures } from './features/checksFixtures'
import { confirmationsFixtures } from './features/confirmationsFixtures'
import { contactsFixtures } from './features/contactsFixtures'
import { exchangeFixtures } from './features/exchangeFixtures'
import { expensesFixtures } from './features/expensesFixtures'
import { frequentOperationsFixtures } from './features/frequentOperationsFixtures'
import { informationsFixtures } from './features/informationsFixtures'
import { integratedPositionFixtures } from './features/integratedPositionFixtures'
import { mapFixtures } from './features/mapFixtures'
import { menuFixtures } from './features/menuFixtures'
import { movementFixtures } from './features/movementFixtures'
import { openAccountFixtures } from './features/openAccountFixtures'
import { paymentsFixtures } from './features/paymentsFixtures'
import { pendingOperationsFixtures } from './features/pendingOperationsFixtures'
import { profilesFixtures } from './features/profilesFixtures'
import { requestSavingsFixtures } from './features/requestSavingsFixtures'
import { savingsFixtures } from './features/savingsFixtures'
import { scheduledPaymentsFixtures } from './features/scheduledPaymentsFixtures'
import { transfersFixtures } from './features/transfersFixtures'
import { fixtures } from './fixtures'
import { accessReplies, storeDeviceKeys } from './login'
import { mockInitialState, mockStore } from './mockStore'
import { loggedIn } from './samples'

type Ask = RequestAction | AppThunk<Promise<unknown>>

/** Of the rest, a screen reads the `value` that its request resolves with, and the bank reads the `body`. */
type Seen = RootState & { value: unknown; body: unknown }

type Row<Raw> = {
  route: string
  ask: Ask
  /** What the bank answers, where that isn't the sample itself. */
  reply?: (raw: Raw) => Replies[string]
  /** The row that loads what this sample belongs to. */
  after?: string
  /** What is found, and what of the sample it must hold. */
  shows: (seen: Seen, raw: Raw) => [found: unknown, expected: unknown]
}

function row<Raw>(
  { raw, normalized }: { raw: Raw; normalized?: object },
  route: string,
  ask: Ask,
  shows: Row<Raw>['shows'],
  { reply, after }: Pick<Row<Raw>, 'reply' | 'after'> = {},
) {
  return {
    raw,
    normalized,
    route,
    ask,
    after,
    reply: reply?.(raw) ?? (() => raw),
    shows: (seen: Seen) => shows(seen, raw),
  }
}

/** Only before a login. */
const greeting: AppThunk<Promise<unknown>> = dispatch => {
  dispatch(clear())
  return dispatch(welcomeProfile('ana'))
}

const ACCOUNT = '03995184830003'
const PREPAID = '5003001'
const status = { status: { routeName: 'SampleStatus' } } as const
const subscriber = { smartCard: '1' }
const transfer = fixtures.transfers.requestInternalTransfer
const orderTransfer = transfers.requestTransfer(ACCOUNT, 'internal', transfer, {})

const nothing = { screen: () => null }
const navigator = createSwitchNavigator({
  SampleStart: nothing,
  SampleStatus: nothing,
  PendingOperationsStatus: nothing,
})
const statusParams = ({ nav }: Seen) => getActiveRoutes(nav).at(-1)?.params

const rowsOf = <Item>(entities: Record<string, Item> = {}, result: (string | number)[] = []) =>
  denormalize({ entities, result: result.map(String) })
const pick = <Item, Field extends keyof Item>(items: readonly Item[] | undefined, ...fields: Field[]) =>
  items?.map(item => Object.fromEntries(fields.map(field => [field, item[field]])))

const movements = (type: 'current' | 'term' | 'credit') =>
  row<readonly { id: string; amount: number }[]>(
    movementFixtures.getMovements[type],
    `GET accounts/${ACCOUNT}/movements`,
    getMovementList({ accountNumber: ACCOUNT }),
    (seen, raw) => [denormalize(seen.movements), pick(raw, 'id', 'amount')],
    { reply: movements => ({ movements }) },
  )

function movementDetails(type: 'current' | 'term') {
  const { raw } = movementFixtures.getMovementDetails[type]
  const { id, estimatedBalance } = raw
  return row(
    { raw },
    `GET accounts/${ACCOUNT}/movements/${id}`,
    getMovementDetails({ accountNumber: ACCOUNT, movementId: id }),
    seen => [seen.movements.entities[id]?.details, { id, estimatedBalance }],
    { after: `${type} movements` },
  )
}

const position = (variant: 'default' | 'withOptions') =>
  row(
    integratedPositionFixtures.getIntegratedPosition[variant],
    'GET patrimony/integrated-position',
    getIntegratedPosition(),
    ({ integratedPosition: { entities, result } }, raw) => [
      rowsOf(entities.reports, result).map(report => ({ ...report, items: rowsOf(entities.items, report.items) })),
      Object.values(raw),
    ],
  )

const cardDetails = (type: 'debit' | 'credit' | 'prePaid', number: string) =>
  row(
    cardsFixtures.getCardDetails,
    `GET cards/${number}`,
    cards.getCardDetails(number, type),
    (seen, raw) => [seen.cards.entities.cards[number]?.details, raw[type]],
    { after: 'cards' },
  )

const saved = (
  name: Exclude<keyof typeof frequentOperationsFixtures, 'saveFrequentOperation'>,
  path: string,
  kind: keyof typeof savedLists,
  list: (state: RootState['frequentOperations']) => unknown,
) =>
  row<{ frequentOperations: unknown }>(
    frequentOperationsFixtures[name],
    `GET ${path}/frequent`,
    savedLists[kind].list(),
    (seen, raw) => [list(seen.frequentOperations), raw.frequentOperations],
  )

const transferBody = (
  entry: { raw: Parameters<typeof transfers.requestTransfer>[2] },
  type: 'internal' | 'national',
  isRecurring = false,
) =>
  row(
    entry,
    `POST transfers/${ACCOUNT}/${type}${isRecurring ? '/recurring' : ''}`,
    transfers.requestTransfer(ACCOUNT, type, entry.raw, {}, isRecurring),
    (seen, raw) => [seen.body, raw],
    { reply: () => ({}) },
  )

const refusal = (raw: { code: number; coreMessages?: string[] }) =>
  row(
    { raw },
    `POST transfers/${ACCOUNT}/internal`,
    orderTransfer,
    seen => [seen.transfers.status, { error: { code: raw.code, coreMessages: raw.coreMessages ?? [] } }],
    { reply: error => errorResponse({ error }) },
  )

const login = (entry: typeof authFixtures.loginPin, method: string, ask: Ask) =>
  row(entry, `POST login/${method}`, ask, (seen, { username, token }) => [seen.session, { user: username, token }])

const { confirmation } = confirmationsFixtures
const taxTransfer = transfers.rupeTransfer(transfersFixtures.rupeTransfer.raw, {})
const taxPayment = payments.rupeServicePayment({ ...paymentsFixtures.rupeServicePayment.raw, account: ACCOUNT }, {})
const deposit = { currentAccount: ACCOUNT, amount: 100, product: 'APLICACOES', days: 30, initialDate: '2020-03-31' }
const cash = {
  cardNumber: '5001001',
  amountId: 2,
  amount: 20,
  balance: 500,
  currency: 'AKZ',
  secretCode: '123',
  phoneToNotify: '910000001',
}
const cheques = {
  accountNumber: ACCOUNT,
  currency: 'AKZ',
  batchQuantity: 1,
  checkType: 'AV',
  deliveryBranch: 'Agência Central',
  deliveryType: 'B',
} as const

// biome-ignore format: a table: the sample, its request, and where it shows
const table = {
  'login by password': login(authFixtures.loginPassword, 'password', authByPassword('ana', 'secret', false)),
  'login by PIN': login(authFixtures.loginPin, 'pin', authByPin('ana', '1234')),
  'login by fingerprint': login(authFixtures.loginFingerprint, 'fingerprint', authByFingerPrint('ana')),
  'refused login': row({ raw: fixtures.errors.auth }, 'POST login/pin', authByPin('ana', '1234'),
    (seen, { code, moreInfo }) => [seen.errors.authentication, { code, moreInfo }],
    { reply: error => errorResponse({ error }) }),
  'bank configuration': row({ raw: bankFixtures.startup }, 'GET app/configuration/startup', getBankConfig(),
    (seen, raw) => [[seen.bank, seen.locales.messages], [raw, fixtures.locales.messages.PT]]),
  'input rules': row({ raw: bankFixtures.sensitive }, 'GET app/configuration/sensitive', getSensitiveInfo(),
    (seen, raw) => [seen.bank.inputInfo, raw]),
  permissions: row(profilesFixtures.getPermissions, 'GET users/permissions', getUserPermissions(),
    (seen, raw) => [seen.profiles.entities.ana?.permissions, raw.permissions.map(({ operationId }) => operationId)]),
  menus: row(menuFixtures.menus, 'GET app/menus', menus(),
    (seen, raw) => [seen.menu['main-menu'].result, raw['main-menu'].map(({ id }) => id)], { after: 'permissions' }),
  welcome: row(profilesFixtures.getWelcome, 'GET users/welcome', greeting,
    (seen, raw) => [rowsOf(seen.accounts.entities, seen.accounts.result.current), raw.accounts]),
  photo: row({ raw: fixtures.avatars.large }, 'GET users/welcome', greeting,
    (seen, raw) => [seen.profiles.entities.ana?.image, raw], { reply: photo => ({ photo }) }),
  'customer data': row(profilesFixtures.getUsersDetails, 'GET users/settings/details', getUsersDetails(),
    (seen, raw) => [seen.profiles.details, raw]),
  countries: row({ raw: fixtures.countries.getCountries }, 'GET app/configuration/country-codes', getCountries(),
    (seen, raw) => [seen.countries, raw.countries]),

  'map markers': row({ raw: mapFixtures.getMarkers.raw }, 'GET app/configuration/markers',
    getMapMarkers({ channel: 'INT', language: 'EN' }),
    ({ map: { markers, types, cities } }, raw) => [
      { list: rowsOf(markers.entities, markers.items), types: rowsOf(types.entities, types.items), cities },
      { ...raw, list: raw.list.filter(marker => !marker.isDefaultMapPosition) },
    ], { reply: markers => ({ markers }) }),
  contacts: row(contactsFixtures.getContacts, 'GET app/configuration/contacts', getContacts(),
    ({ contacts: { entities, result } }, raw) => [
      { contacts: rowsOf(entities.contacts, result.contacts), types: rowsOf(entities.types, result.types) },
      raw.data,
    ]),
  news: row(informationsFixtures.newsList, 'GET app/configuration/news', informations.getNews(),
    ({ informations: { entities, result } }, raw) => [
      { news: rowsOf(entities.news, result.news), images: rowsOf(entities.images, result.images) },
      raw,
    ]),
  'institutional pages': row(informationsFixtures.institutional, 'GET app/configuration/institutional',
    informations.getInstitutional(),
    ({ informations: { entities, result } }, raw) => [
      { list: rowsOf(entities.institutional, result.institutional), site: entities.institutional.site },
      raw,
    ]),
  onboarding: row(informationsFixtures.onboard, 'GET app/configuration/information/onboard', informations.getOnboard(),
    ({ informations: { entities, result } }, raw) => [rowsOf(entities.onboard, result.onboard), raw.onboard]),
  adverts: row(informationsFixtures.ads, 'GET app/configuration/information/ads', informations.getAds(),
    ({ informations: { entities, result } }, raw) => [rowsOf(entities.ads, result.ads), raw.ads]),
  'exchange rates': row(exchangeFixtures.getExchangeAll, 'GET exchange-rates',
    getExchangeRates({ baseCurrency: 'EUR' }),
    ({ exchange: { entities, result } }, raw) => [
      { rates: rowsOf(entities.rates, result.rates), currencies: rowsOf(entities.currencies, result.currencies) },
      raw,
    ]),

  'conditions of a new account': row(openAccountFixtures.getOpenAccountConditions, 'GET open-account',
    openAccount.getOpenAccountConditions(),
    (seen, raw) => [seen.openAccount, raw]),
  'data-protection terms': row(openAccountFixtures.getOpenAccountGPRD, 'GET open-account/conditions',
    openAccount.getOpenAccountGPRD(),
    (seen, raw) => [seen.openAccount.gprd, raw]),
  "applicant's code": row(openAccountFixtures.requestOpenAccountConfirmation, 'GET open-account/code',
    openAccount.requestConfirmationCode('SMS', '910000021'),
    (seen, raw) => [seen.openAccount.confirmation, raw]),
  "applicant's second code": row(openAccountFixtures.recoverOpenAccountConfirmation, 'GET open-account/code/recover',
    openAccount.recoverConfirmationCode('SMS', '910000021', '1'),
    (seen, raw) => [seen.openAccount.confirmation, raw]),
  application: row(openAccountFixtures.submitOpenAccount, 'POST open-account',
    openAccount.submitOpenAccount(openAccountFixtures.submitOpenAccount.raw),
    (seen, raw) => [[seen.body, seen.openAccount.status], [raw, openAccountFixtures.openAccountResponse.raw]],
    { reply: () => openAccountFixtures.openAccountResponse.raw }),

  accounts: row(accountsFixtures.getAccounts, 'GET accounts', accounts.getAccounts(),
    ({ accounts: { entities, result } }, { accountImages: _, defaultImage: __, ...lists }) => [
      Object.fromEntries(Object.entries(result).map(([type, numbers]) => [type, rowsOf(entities, numbers)])), lists,
    ]),
  'account details': row(accountsFixtures.getAccountDetails, `GET accounts/${ACCOUNT}`,
    accounts.getAccountDetails(ACCOUNT, 'current'),
    (seen, raw) => [seen.accounts.entities[ACCOUNT]?.details, raw.current], { after: 'accounts' }),
  'balance history': row(accountsFixtures.getRecentBalanceHistory, `GET accounts/${ACCOUNT}/balance-history/last/6`,
    accounts.getRecentBalanceHistory(ACCOUNT, 6),
    (seen, raw) => [seen.accounts.entities[ACCOUNT]?.balanceReport, raw], { after: 'accounts' }),
  'current movements': movements('current'),
  'term movements': movements('term'),
  'credit movements': movements('credit'),
  'details of a current movement': movementDetails('current'),
  'details of a term movement': movementDetails('term'),
  'categories of movements': row(categoriesFixtures.getUserCategories, 'GET movements/categories', getUserCategories(),
    ({ categories: { categories, subcategories } }, { expenses, revenue }) => [
      Object.values(categories)
        .map(category => ({ ...category, subcategories: rowsOf(subcategories, category.subcategories) })),
      [...expenses.items, ...revenue.items],
    ], { reply: categories => ({ categories }) }),
  position: position('default'),
  'position with official totals': position('withOptions'),
  "a month's spending": row(expensesFixtures.getAccountCategoriesExpenses, `GET accounts/${ACCOUNT}/expenses`,
    expenses.getAccountCategoriesExpenses(ACCOUNT, '2020-04-01', '2020-04-30'),
    (seen, raw) => [seen.expenses, raw]),
  'spending by month': row(expensesFixtures.getAccountsExpensesByTime, `GET accounts/${ACCOUNT}/expenses/last/6`,
    expenses.getAccountsExpensesByTime(ACCOUNT, 6),
    (seen, raw) => [seen.expenses.history, raw.monthlyExpenses]),

  'transfer periods': row(transfersFixtures.getTransferPeriods, `GET transfers/${ACCOUNT}/internal`,
    transfers.getTransferPeriods({ number: ACCOUNT }, 'internal'),
    (seen, raw) => [seen.transfers.recurringTypes[ACCOUNT], raw.recurringTypes]),
  'type of a transfer': row(transfersFixtures.identifyTransferType, 'GET transfers/1/type',
    transfers.identifyTransferType('1'),
    (seen, raw) => [seen.value, raw]),
  "type of a company's transfer": row(transfersFixtures.getEnterpriseInternalTransferType, 'GET transfers/1/type',
    transfers.identifyTransferType('1'),
    (seen, raw) => [seen.value, raw]),
  'fields of a national transfer': row(transfersFixtures.getValidateNationalTransfer,
    `GET transfers/${ACCOUNT}/national/validate`,
    transfers.getValidateNationalTransfer({ number: ACCOUNT }, { amount: '1', isUrgent: false }),
    (seen, raw) => [seen.value, raw]),
  'internal transfer': transferBody(transfersFixtures.requestInternalTransfer, 'internal'),
  'recurring internal transfer': transferBody(transfersFixtures.requestInternalRecurringTransfer, 'internal', true),
  'national transfer': transferBody(transfersFixtures.requestExternalTransfer, 'national'),
  'recurring national transfer': transferBody(transfersFixtures.requestExternalRecurringTransfer, 'national', true),
  'result of a transfer': row(transfersFixtures.getTransferRequests, `POST transfers/${ACCOUNT}/internal`,
    orderTransfer,
    (seen, raw) => [seen.transfers.status, raw]),
  'state accounts': row(transfersFixtures.getRUPEAccounts, 'GET transfers/taxes', transfers.getRUPEAccounts(),
    (seen, raw) => [seen.transfers.taxes.stateAccounts, raw.accounts]),
  'tax transfer': row(transfersFixtures.rupeTransfer, 'POST transfers/03995184830005/taxes', taxTransfer,
    (seen, { accountNumber: _, ...body }) => [seen.body, body], { reply: () => ({}) }),
  'result of a tax transfer': row(transfersFixtures.getRequestRupeTransfer, 'POST transfers/03995184830005/taxes',
    taxTransfer,
    (seen, raw) => [seen.payments.status, raw]),
  'scheduled internal transfers': row(transfersFixtures.getInternalScheduledTransfers,
    `GET transfers/${ACCOUNT}/internal/scheduled`, transfers.getScheduledInternalTransfers(ACCOUNT, 20),
    (seen, raw) => [denormalize(seen.transfers.scheduled.internal), raw.scheduledTransfers]),
  'scheduled national transfers': row(transfersFixtures.getExternalScheduledTransfersStandard,
    `GET transfers/${ACCOUNT}/national/scheduled`,
    transfers.getScheduledNationalTransfers(ACCOUNT, 'standard', 20),
    (seen, raw) => [denormalize(seen.transfers.scheduled.national), raw.scheduledTransfers]),
  'scheduled urgent transfers': row(transfersFixtures.getExternalScheduledTransfersSPTR,
    `GET transfers/${ACCOUNT}/national/scheduled`, transfers.getScheduledNationalTransfers(ACCOUNT, 'SPTR', 20),
    (seen, raw) => [denormalize(seen.transfers.scheduled.SPTR), raw.scheduledTransfers]),
  beneficiaries: row(beneficiariesFixtures.getBeneficiaries, 'GET beneficiaries', beneficiaries.getBeneficiaries(),
    (seen, raw) => [denormalize(seen.beneficiaries), raw.beneficiaries]),
  'details of a beneficiary': row(beneficiariesFixtures.getBeneficiariesDetails, 'GET beneficiaries/04112233440001-rui',
    beneficiaries.getBeneficiariesDetails('04112233440001-rui'),
    (seen, raw) => [seen.beneficiaries.entities[raw.id]?.details, raw], { after: 'beneficiaries' }),

  "refusal with the core's texts": refusal(fixtures.errors.globalError),
  "refusal with the bank's own code": refusal(fixtures.errors.custom),
  'unknown address': refusal(fixtures.errors.notFound),
  'wish for a confirmation': row(confirmation, `POST transfers/${ACCOUNT}/internal`, orderTransfer,
    (seen, { confirm: { path, method }, ...asked }) => [seen.errors.confirmation, { ...asked, confirm: { path, method } }],
    { reply: confirmation => errorResponse({ error: { code: CONFIRMATION_ERROR_CODE }, confirmation }) }),
  'wish for a one-time code': row({ raw: fixtures.confirmations.otp }, `POST transfers/${ACCOUNT}/internal`,
    orderTransfer,
    (seen, otp) => [seen.errors.confirmation, { otp }],
    { reply: otp => ({ confirmation: { ...confirmation.raw, confirmationTypes: ['otp'], otp } }) }),

  'saved internal transfers': saved('frequentInternalTransfers', 'transfers/internal', 'internal',
    state => state.transfers.internal),
  'saved national transfers': saved('frequentNationalTransfers', 'transfers/national', 'national',
    state => state.transfers.national),
  'saved international transfers': saved('getFrequentInternationalTransfers', 'transfers/international',
    'international', state => state.transfers.international),
  'saved tax transfers': saved('listFrequentTransfersTaxes', 'transfers/taxes', 'taxesTransfer',
    state => state.transfers.taxes),
  'saved phone charges': saved('frequentPaymentsPhoneCharges', 'payments/phone-charges', 'phonePayment',
    state => state.payments.phonePayment),
  'saved phone accounts': saved('frequentChargePhoneAccountPayments', 'payments/charge-phone-account', 'phoneAccount',
    state => state.payments.phoneAccount),
  'saved services': saved('listFrequentServicesPayments', 'payments/services', 'service',
    state => state.payments.service),
  'saved taxes': saved('frequentTaxesPayments', 'payments/taxes', 'taxes', state => state.payments.taxes),
  'saving an operation': row(frequentOperationsFixtures.saveFrequentOperation, 'POST transfers/internal/frequent',
    savedLists.internal.save(transfer, 'Mesada'),
    (seen, raw) => [seen.frequentOperations.status, raw]),

  payees: row(paymentsFixtures.getEntities, 'GET payments/services/entities', payments.getServiceEntities(),
    ({ payments: { entities, result } }, raw) => [
      { entities: rowsOf(entities.payments.service, result.service), defaultImage: entities.defaultImages.service },
      raw,
    ]),
  "a payee's products": row(paymentsFixtures.getProducts, 'GET payments/services/entities/201/products',
    payments.getServiceEntitiesProducts('201'),
    (seen, raw) => [Object.values(seen.payments.entities.products['201'] ?? {}), raw.products]),
  "a product's amounts": row(paymentsFixtures.getValues, 'GET payments/services/entities/201/products/100/values',
    payments.getServiceEntitiesProductsValues('201', '100'),
    (seen, raw) => [seen.payments.entities.products['201']?.['100'], raw], { after: "a payee's products" }),
  'categories of payments': row(paymentsFixtures.getUserCategories, 'GET payments/categories',
    payments.getPaymentCategories(),
    (seen, raw) => [seen.payments.entities.categories, raw.categories]),
  'result of a payment': row(paymentsFixtures.getPaymentRequests, 'POST payments/services',
    payments.payService({ account: ACCOUNT, entity: '201', amount: 5, reference: '1', meta: {} }),
    (seen, raw) => [seen.payments.status, raw]),
  'tax payment': row(paymentsFixtures.rupeServicePayment, 'POST payments/taxes', taxPayment,
    (seen, raw) => [seen.body, raw], { reply: () => ({}) }),
  'result of a tax payment': row(paymentsFixtures.getRequestPaymentTaxesAngola, 'POST payments/taxes', taxPayment,
    (seen, raw) => [seen.payments.status, raw]),
  'television services': row(paymentsFixtures.getDstvInformations, 'GET payments/dstv/informations',
    bills.getDstvInformations(subscriber),
    (seen, { customerName }) => [
      seen.payments.dstv,
      { customerName, services: ['duePayment', 'upgradeDowngrade', 'boxOffice'] },
    ]),
  'television subscriber': row(paymentsFixtures.getDstvDetails, 'GET payments/dstv/details',
    bills.getDstvDetails(subscriber),
    (seen, raw) => [seen.payments.dstv, raw]),
  'television packages': row(paymentsFixtures.getDstvFields, 'GET payments/dstv/fields',
    bills.getDstvFields({ ...subscriber, type: 'upgradeDowngrade' }),
    (seen, raw) => [seen.payments.dstv.upgradeDowngrade, raw.upgradeDowngrade]),
  'price of a package': row(paymentsFixtures.getDstvUpgradeDowngrade, 'GET payments/dstv/upgradeDowngrade',
    bills.getDstvUpgradeDowngrade({ ...subscriber, productId: '1', paymentType: 'mensal' }),
    (seen, raw) => [seen.payments.dstv.upgradeDowngrade, raw], { after: 'television packages' }),
  'change of package': row(paymentsFixtures.dstvUpgradeDowngrade, 'POST payments/dstv/upgradeDowngrade',
    bills.dstvUpgradeDowngrade(subscriber, {}),
    (seen, raw) => [seen.payments.status, raw]),
  'box office': row(paymentsFixtures.dstvBoxOffice, 'POST payments/dstv/boxOffice', bills.dstvBoxOffice(subscriber, {}),
    (seen, raw) => [seen.payments.status, raw]),
  'television bill': row(paymentsFixtures.dstvDuePayment, 'POST payments/dstv/duePayment',
    bills.dstvDuePayment(subscriber, {}),
    (seen, raw) => [seen.payments.status, raw]),
  'top-up bundles': row(paymentsFixtures.getTopUpInformations, 'GET payments/topup/informations',
    bills.getTopUpInformations(),
    (seen, raw) => [seen.payments.topup, raw]),
  'electricity services': row(paymentsFixtures.paymentsNetVendInformations, 'GET payments/netvend/informations',
    bills.getNetVendInformations(),
    (seen, raw) => [seen.payments.netvend.informations, raw]),
  'electricity meter': row(paymentsFixtures.paymentsNetVendDetails, 'GET payments/netvend/details',
    bills.getNetVendDetails({ meterNumber: '1', service: 'electricity' }),
    (seen, raw) => [seen.payments.netvend.details, raw]),
  'filters of the agenda': row(scheduledPaymentsFixtures.getScheduledPaymentsFilters, 'GET scheduled-payments/filters',
    agenda.getScheduledPaymentsFilters(),
    ({ scheduledPayments: { entities, result } }, raw) => [
      { ...result, clients: rowsOf(entities.clients, result.clients) },
      raw,
    ]),
  agenda: row(scheduledPaymentsFixtures.getScheduledPayments, 'GET scheduled-payments',
    agenda.getMaturities({ limit: 20, startDate: '2018-11-01', endDate: '2018-11-30' }),
    (seen, raw) => [denormalize(seen.scheduledPayments.result.scheduledPayments), raw.scheduledPayments]),

  cards: row(cardsFixtures.getCards, 'GET cards', cards.getCards(),
    ({ cards: { entities, result } }, raw) => [
      rowsOf(entities.cards, [...result.debit, ...result.credit, ...result.prePaid]),
      [...raw.debit, ...raw.credit, ...raw.prePaid],
    ]),
  'details of a debit card': cardDetails('debit', '5001001'),
  'details of a credit card': cardDetails('credit', '5002001'),
  'details of a prepaid card': cardDetails('prePaid', PREPAID),
  "a card's movements": row(cardsFixtures.getCardMovements, `GET cards/${PREPAID}/movements`,
    cards.refreshCardMovements({ cardNumber: PREPAID }),
    (seen, raw) => [Object.values(seen.cards.entities.cards[PREPAID]?.movements?.entities ?? {}), raw.movements],
    { after: 'cards' }),
  recharges: row(cardsFixtures.getRecharges, `GET cards/pre-paid/${PREPAID}`,
    cards.getRecharges(PREPAID),
    (seen, raw) => [
      seen.cards.entities.cards[PREPAID]?.recharges?.result,
      raw.charges.map(charge => charge.documentNumber),
    ], { after: 'cards' }),
  'scheduled recharges': row(cardsFixtures.getScheduledRecharges, `GET cards/pre-paid/${PREPAID}/schedule`,
    cards.getScheduledRecharges(PREPAID),
    (seen, raw) => [Object.values(seen.cards.entities.cards[PREPAID]?.schedules?.entities ?? {}), raw.schedules],
    { after: 'cards' }),
  'recharge periods': row(cardsFixtures.getCardPeriods, 'GET cards/pre-paid/recurring/new', cards.getCardPeriods('new'),
    (seen, raw) => [seen.cards.periods, raw], { reply: recurringTypes => ({ recurringTypes }) }),
  'card products': row(cardsFixtures.getCardProducts, `GET cards/products/${ACCOUNT}`, cards.getCardsProducts(ACCOUNT),
    ({ cards: { subscriptions: { entities, result } } }, raw) => [
      rowsOf(entities.prePaid.product, result.prePaid.products),
      pick(raw.prePaid.products, 'components'),
    ], { reply: () => cardProductsReply }),

  'cards for cash': row(cardlessWithdrawalsFixtures.getCards, 'GET cardless/cards', cardless.getCards(),
    ({ cardlessWithdrawals: { entities, result } }, raw) => [
      { cards: rowsOf(entities.cards, result.cards), images: rowsOf(entities.images, result.images) },
      raw,
    ]),
  'amounts of cash': row(cardlessWithdrawalsFixtures.getAmounts, 'GET cardless/informations', cardless.getAmounts(),
    ({ cardlessWithdrawals: { entities, result } }, raw) => [rowsOf(entities.amounts, result.amounts), raw.amounts]),
  withdrawals: row(cardlessWithdrawalsFixtures.getWithdrawals, 'GET cardless/informations/5001001',
    cardless.getWithdrawals('5001001'),
    ({ cardlessWithdrawals: { entities, result } }, raw) => [
      rowsOf(entities.withdrawals, result.withdrawals),
      raw.withdrawals,
    ]),
  'result of a withdrawal': row(cardlessWithdrawalsFixtures.submitWithdrawal, 'POST cardless',
    cardless.submitWithdrawal(cash, {}),
    (seen, raw) => [seen.cardlessWithdrawals.status, raw]),
  'recovered code': row(cardlessWithdrawalsFixtures.getRecovery, 'PUT cardless/recover',
    cardless.recoverCode('5001001', 'id0'),
    (seen, raw) => [seen.cardlessWithdrawals.recovery, raw]),

  cheques: row(checksFixtures.getChecks, `GET checks/${ACCOUNT}`,
    checks.getChecks({ accountNumber: ACCOUNT, limit: 20 }),
    (seen, raw) => [denormalize(seen.checks), raw], { reply: checks => ({ checks }) }),
  'cheques on offer': row(checksFixtures.getChecksInformations, `GET checks/${ACCOUNT}/informations`,
    checks.getChecksInformations(ACCOUNT),
    (seen, raw) => [seen.checks, raw]),
  'price of cheques': row(checksFixtures.getChecksRequest, 'POST checks/request', checks.requestChecks(cheques, status),
    (seen, raw) => [statusParams(seen), raw]),

  'pending operations': row(pendingOperationsFixtures.getPendingOperations, 'GET operations/pending',
    pending.getPendingOperations({ type: 'PENDING', limit: 20 }),
    (seen, raw) => [denormalize(seen.pendingOperations), raw.pendingOperations]),
  'number of pending operations': row(pendingOperationsFixtures.getTotalPendingOperations,
    'GET operations/pending/informations', pending.getTotalPendingOperations({ type: 'PENDING' }),
    (seen, raw) => [seen.pendingOperations, raw]),
  'details of a pending operation': row(pendingOperationsFixtures.getPendingOperationDetail,
    'GET operations/pending/details/1', pending.getPendingOperationDetail('1'),
    ({ pendingOperations: { entities } }, raw) => [entities['1'], { details: raw }]),
  approval: row(pendingOperationsFixtures.getPendingOperationsApproval, 'PUT operations/pending/bulk',
    pending.approveOperations(['1'], status),
    (seen, raw) => [statusParams(seen), raw]),
  rejection: row({ raw: fixtures.pendingOperations.pendingOperationsRejection }, 'DELETE operations/pending/single/1',
    pending.rejectOperations('1', status),
    (seen, raw) => [statusParams(seen), raw]),

  goals: row(savingsFixtures.getSavingsList, 'GET savings', goals.getSavingsList(),
    (seen, raw) => [denormalize(seen.savings), raw.savings]),
  'details of a goal': row(savingsFixtures.getSavingsDetails, 'GET savings/2', goals.getSavingsDetails(2),
    (seen, raw) => [seen.savings.entities[2]?.details, raw(2)], { after: 'goals', reply: raw => raw(2) }),
  'setup of the goals': row(savingsFixtures.getSavingsInfo, 'GET savings/informations', goals.getSavingsInfo(),
    (seen, raw) => [seen.savings.informations, raw]),
  'total of the goals': row(savingsFixtures.getTotalSavings, 'GET savings/total', goals.getTotalSavings(),
    (seen, raw) => [seen.savings, raw]),
  'conditions of the goals': row(savingsFixtures.getSavingsConditions, 'GET savings/conditions',
    goals.getSavingsConditions(ACCOUNT),
    (seen, raw) => [seen.savings.conditions, raw.file]),
  'deposits on offer': row(requestSavingsFixtures.getTermAccount, 'GET accounts/term', deposits.getTermAccount(),
    ({ requestSavings: { entities, result } }, raw) => [rowsOf(entities.product, result), raw.products]),
  'conditions of a deposit': row(requestSavingsFixtures.getTermAccountConditions, 'GET accounts/term/conditions',
    deposits.getTermAccountConditions({ ...deposit, productComponent: 'DP_EUR' }),
    (seen, raw) => [seen.requestSavings.FIN, raw]),
  'result of a deposit': row(requestSavingsFixtures.createTermAccount, 'POST accounts/term',
    deposits.createTermAccount({ ...deposit, component: 'DP_EUR', currency: 'EUR', interestCurrentAccount: ACCOUNT }, {}),
    (seen, raw) => [seen.requestSavings.status, raw]),
}

const rows = Object.entries(table).map(([name, row]) => ({ name, ...row }))

beforeAll(storeDeviceKeys)

test.each(rows)('$name', async ({ raw, normalized, shows, ...own }) => {
  const steps = [...rows.filter(({ name }) => name === own.after), own]
  const replies = { ...accessReplies, ...Object.fromEntries(steps.map(({ route, reply }) => [route, reply])) }
  const { store, actions, sent } = mockStore({ state: loggedIn(), replies, navigator })
  const written = JSON.stringify(raw)

  // `dispatch` has one signature for a thunk and one for a request. What a refusal leaves behind is looked at too.
  for (const { ask } of steps)
    await (typeof ask === 'function' ? store.dispatch(ask) : store.dispatch(ask)).catch(() => {})

  const request = sent.find(({ route }) => route === own.route)
  const values = actions.filter(({ type }) => type.endsWith('_FULFILLED')).map(({ payload }) => payload)
  const [found, expected] = shows({ ...store.getState(), value: values.at(-1), body: request?.body })
  expect(sent.map(({ route }) => route)).toContain(own.route)
  expect(expected).toBeDefined()
  expect({ found }).toMatchObject({ found: expected })
  if (normalized) expect(values).toContainEqual(expect.objectContaining(normalized))
  expect(JSON.stringify(raw)).toBe(written)
})

/** What belongs to a row of a list. A payment asks for amounts and prices anew each time that it has chosen such a row. */
const contents = rows.filter(
  ({ name, after }) => after && !["a product's amounts", 'price of a package'].includes(name),
)

test.each(contents)('$name: stays when $after come again', async ({ after, shows, ...own }) => {
  const lists = rows.filter(({ name }) => name === after)
  const steps = [...lists, own]
  const replies = { ...accessReplies, ...Object.fromEntries(steps.map(({ route, reply }) => [route, reply])) }
  const { store } = mockStore({ state: loggedIn(), replies, navigator })
  for (const { ask } of [...steps, ...lists])
    await (typeof ask === 'function' ? store.dispatch(ask) : store.dispatch(ask))
  const [found, expected] = shows({ ...store.getState(), value: undefined, body: undefined })
  expect({ found }).toMatchObject({ found: expected })
})

test('a logout leaves nothing of the customer but their saved profile', async () => {
  const asked = rows.filter(({ route }) => !route.startsWith('POST login'))
  const replies = { 'POST logout': {}, ...Object.fromEntries(asked.map(({ route, reply }) => [route, reply])) }
  const { store } = mockStore({ state: loggedIn(), replies, navigator })
  for (const { ask } of asked)
    await (typeof ask === 'function' ? store.dispatch(ask) : store.dispatch(ask)).catch(() => {})
  await store.dispatch(logout())
  await new Promise(setImmediate)

  const initial = new Map<string, unknown>(Object.entries(mockInitialState()))
  const kept = Object.entries(store.getState()).filter(([slice, held]) => !isDeepStrictEqual(held, initial.get(slice)))
  const forEverybody = ['bank', 'categories', 'contacts', 'countries', 'exchange', 'informations', 'locales', 'map']
  expect(kept.map(([slice]) => slice).sort()).toEqual([...forEverybody, 'nav', 'openAccount', 'profiles'])
})

test('every sample that the application could read has its row', () => {
  const { locales: _texts, errorMessages: _errorTexts, ...sets } = fixtures
  const served = rows.map(({ raw }): unknown => raw)
  // Some samples are a member of another one, and some hold a variant of a reply in each member.
  const members = served.flatMap(raw => Object.values(raw ?? {}))
  const isServed = (sample: object) =>
    served.includes(sample) ||
    members.includes(sample) ||
    Object.values(sample).every(variant => served.includes(variant))

  const unread = Object.entries(sets).flatMap(([key, set]) =>
    Object.entries(set).flatMap(([name, sample]) => (isServed(sample) ? [] : `${key}.${name}`)),
  )
  expect(unread.sort()).toEqual([
    'locations.list',
    'locations.location',
    'map.locations',
    'map.markers',
    'payments.getPaymentHistory',
    'payments.paymentTaxes',
    'pendingOperations.operationTypes',
    'transactionStatus.details',
    'transfers.getUnavailableDates',
  ])
})
