/*
 * Lists the operations that each kind of customer may use, in the form that the application's user
 * records take. Names become entries through `grants`, and the account list, which also needs its
 * account types, through `accounts`. The lists build on each other: the saved operations go into
 * the common list, and that one into the private and the corporate list. They are constants
 * evaluated from top to bottom, so a list must stand below those it spreads, or loading the module
 * throws.
 */
import type { Permission } from '../src/api/Permissions.ts'
import type { AccountType } from '../src/api/records/accounts.ts'
import type { UserPermission } from '../src/api/records/users.ts'

/**
 * `grants('setPin', 'editPin')` gives `[{ operationId: 'setPin' }, { operationId: 'editPin' }]`.
 * Splitting names over several calls changes nothing in the result once they are spread.
 * Duplicates aren't removed.
 */
const grants = (...operations: Permission[]): UserPermission[] => operations.map(operationId => ({ operationId }))

/**
 * One entry that carries its types as input: `accounts('current', 'term')` gives 'getAccounts'
 * with `[{ typeInput: 'current' }, { typeInput: 'term' }]`. It returns a single object, not a
 * list, and so is placed without a spread.
 */
const accounts = (...types: AccountType[]): UserPermission => ({
  operationId: 'getAccounts',
  input: types.map(typeInput => ({ typeInput })),
})

/**
 * Permissions, not the operations themselves, which are in a customer's `savedOperations`. Each
 * row holds the three ids of one kind: to list, to add and to remove. The ids follow no common
 * pattern, so they can't be derived from one another.
 */
const savedOperations = [
  ...grants('frequentInternalTransfers', 'insertFrequentInternalTransfer', 'removeFrequentInternalTransfers'),
  ...grants('frequentNationalTransfers', 'insertNationalTransferFrequentOperation', 'removeFrequentNationalTransfers'),
  ...grants('listFrequentTransfersTaxes', 'addFrequentRupeTransfer', 'removeFrequentTaxTransfers'),
  ...grants('frequentPaymentsPhoneCharges', 'addFrequentPhoneCharge', 'removeFrequentPhoneCharges'),
  ...grants('frequentChargePhoneAccountPayments', 'addFrequentChargePhoneAccount', 'removeFrequentChargePhoneAccount'),
  ...grants('listFrequentServicesPayments', 'addFrequentServicePayment', 'removeFrequentServicePayments'),
  ...grants('frequentTaxesPayments', 'insertFrequentTaxesPayments', 'removeFrequentTaxPayments'),
]

/**
 * An id added here reaches both kinds of customer. 'getAccounts' is left out because its types
 * differ, so each list below adds its own. Spreading copies references, so both lists hold the
 * same entry objects, and changing one in place would affect both.
 */
const everybody = [
  ...savedOperations,
  ...grants('getUsersDetails', 'getUserPhoto', 'updateUserPhoto', 'deleteUserPhoto', 'changeShowPreLoginBalance'),
  ...grants('changePassword', 'changeConfirmationKey', 'setPin', 'editPin'),
  ...grants('getMovements', 'getMovementDetails', 'reportMovementDetails'),
  ...grants('getIntegratedPosition', 'getExchangeRates'),
  ...grants('scheduledPayments', 'scheduledPaymentsDates', 'scheduledPaymentsFilters'),
  ...grants('identifyTransferType', 'internalBankTransfer', 'nationalBankTransfer'),
  ...grants('recurringInternalTransfer', 'recurringNationalBankTransfer', 'getValidateNationalTransfer'),
  ...grants('reportInternalBankTransfer', 'reportRecurringInternalBankTransfer'),
  ...grants('reportNationalBankTransfer', 'reportRecurringNationalBankTransfer'),
  ...grants('getBeneficiaryList', 'getBeneficiaryDetails'),
  ...grants('getScheduledInternalTransfers', 'getScheduledExternalTransfers'),
  ...grants('getServiceEntities', 'getServiceEntitiesProducts', 'getServiceEntitiesProductsValues'),
  ...grants('getPaymentsCategories', 'payService', 'reportServicePayment'),
  ...grants('getPhoneChargesEntities', 'getPhoneChargesPaymentValues', 'phoneCharges', 'reportPhoneCharges'),
  ...grants('getChargePhoneAccountEntities', 'getChargePhoneAccountPaymentValues'),
  ...grants('chargePhoneAccount', 'reportChargePhoneAccount'),
  ...grants('getRUPEAccounts', 'rupeTransfer', 'rupeTransferReport', 'rupeServicePayment', 'rupeServicePaymentReport'),
  ...grants('getCards', 'getCardsDetails', 'getCardMovements', 'getCardsMonthlyClosingReport'),
  ...grants('getCardsProducts', 'requestDebitCard', 'getRequestDebitCardReport'),
  ...grants('requestCreditCard', 'reportRequestCreditCard'),
  ...grants('activateCard', 'reportActivateCard', 'cancelCard', 'reportCancelCard'),
  ...grants('blockDebitCard', 'unblockDebitCard', 'submitDailyLimit'),
  ...grants('updatePaymentOption', 'reportUpdatePaymentOption', 'updateCreditCardLimit', 'reportUpdateCreditCardLimit'),
  ...grants('requestCashAdvance', 'reportRequestCashAdvance', 'cardAccountPayment', 'reportCardAccountPayment'),
  ...grants('chargePrePaidCard', 'reportChargePrePaidCard', 'getPrePaidChargingHistory', 'prePaidRecurringTypes'),
  ...grants('getPrepaidScheduledTopUp', 'changePrePaidCardSchedule', 'deletePrePaidScheduling'),
  ...grants('getSavingsInfo', 'getSavingsConditions', 'getSavingsList', 'getTotalSavings', 'getSavingsDetails'),
  ...grants('createSaving', 'updateSaving', 'updateSavingsStatus', 'reinforceSaving', 'mobilizeSaving'),
  ...grants('savingTransfers', 'terminateSavingToAccount', 'terminateSavingToSaving'),
  ...grants('getChecks', 'checksDetails', 'requestChecks', 'cancelChecks', 'reportCancelChecks'),
  ...grants('createTermAccount', 'getTermAccount', 'getTermAccountConditions', 'createTermAccountReport'),
  ...grants('getAccountDetails', 'getRecentBalanceHistory', 'personalizeAccount', 'getCreditFinancialPlanReport'),
  ...grants('reportAccountDetails', 'reportNibIbanDetails', 'reinforceTermAccount', 'mobilizeTermAccount'),
]

/**
 * Private customers can also list credit accounts, change their details, withdraw without a card
 * and sort their expenses into categories.
 */
export const privatePermissions = [
  ...everybody,
  accounts('current', 'term', 'credit'),
  ...grants('updateUserDetails'),
  ...grants('getCardlessWithdrawalAmounts', 'getCardlessWithdrawalCards', 'getCardlessWithdrawal'),
  ...grants('requestCardlessWithdrawal', 'recoverCardlessWithdrawal', 'cancelCardlessWithdrawalRequest'),
  ...grants('reportCardlessWithdrawal', 'reportRecoverCardlessWithdrawal'),
  ...grants('getUserCategories', 'mapCategory', 'getAccountCategoriesExpenses', 'getAccountsExpensesByTime'),
]

/**
 * Without 'credit' among its types, and with the pending operations that a company's further
 * signatures need.
 */
export const corporatePermissions = [
  ...everybody,
  accounts('current', 'term'),
  ...grants('internationalBankTransfer', 'getPendingOperations', 'getPendingOperationsInfo'),
  ...grants('getPendingOperationDetails', 'approvePendingBulkOperations', 'deletePendingOperations'),
]
