import type { Permission } from '@/api/Permissions'
import type { AccountType } from '@/api/records/accounts'
import { accountTypes } from '@/features/accounts/types'
import type { ProfilePermissions } from '@/reducers/profiles/types'
import type { MenuId } from '@/utils/constants'

/** Every member that is present must be met. */
export type MenuRule = {
  all?: Permission[]
  /** A list among these counts only when it is held in full. */
  oneOf?: (Permission | Permission[])[]
  inputType?: AccountType
}

/** The operations that the screens behind each menu entry need. */
export const menuPermissions: Record<MenuId, MenuRule> = {
  'scheduled-payment': { all: ['scheduledPayments', 'scheduledPaymentsDates', 'scheduledPaymentsFilters'] },
  patrimony: { all: ['getIntegratedPosition'] },
  'current-accounts': { all: ['getAccounts'], inputType: 'current' },
  'credit-accounts': { all: ['getAccounts'], inputType: 'credit' },
  'term-accounts': { all: ['getAccounts'], inputType: 'term' },
  transfers: {
    all: ['identifyTransferType'],
    oneOf: ['internalBankTransfer', 'nationalBankTransfer', 'internationalBankTransfer'],
  },
  checks: { all: ['getChecks', 'requestChecks'] },
  'angola-payments': { all: [] },
  'payments-topup': { all: ['getTopUpInformations'] },
  'payments-dstv': { all: ['getDstvUpgradeDowngrade', 'getDstvFields'] },
  'payments-netvend': { all: ['getNetVendDetails', 'getNetVendInformations'] },
  'taxes-payments': { all: ['getRUPEAccounts', 'getUsersDetails', 'rupeTransfer'] },
  'request-savings-account': { all: ['createTermAccount', 'getTermAccount'] },
  'goal-savings': { all: ['getSavingsInfo', 'getSavingsConditions', 'createSaving'] },
  'exchange-rate': { all: ['getExchangeRates'] },
  'service-payments': {
    all: ['getServiceEntities', 'getChargePhoneAccountEntities', 'getPhoneChargesEntities', 'payService'],
  },
  'phone-payments': { all: ['getPhoneChargesEntities', 'getPhoneChargesPaymentValues', 'phoneCharges'] },
  'phone-account-payments': {
    all: ['getChargePhoneAccountEntities', 'getChargePhoneAccountPaymentValues', 'chargePhoneAccount'],
  },
  'payments-frequent-operations': {
    oneOf: [
      ['listFrequentServicesPayments', 'getServiceEntities'],
      ['frequentChargePhoneAccountPayments', 'getChargePhoneAccountEntities'],
      ['frequentPaymentsPhoneCharges', 'getPhoneChargesEntities'],
      ['frequentTaxesPayments', 'listFrequentTransfersTaxes'],
    ],
  },
  'transfers-frequent-operations': {
    oneOf: ['frequentInternalTransfers', 'frequentNationalTransfers', 'frequentInternationalTransfers'],
  },
  'cardless-withdrawal': { all: ['getCards', 'getCardlessWithdrawalAmounts', 'getCardlessWithdrawalCards'] },
  'personal-finances': { all: ['getUserCategories', 'getAccountCategoriesExpenses', 'getAccountsExpensesByTime'] },
  'pending-operations': { all: ['getPendingOperations'] },
  cards: { all: ['getCards', 'getCardsDetails'] },
  'request-card': { all: ['getCardsProducts'] },
  'scheduled-transfers': { oneOf: ['getScheduledInternalTransfers', 'getScheduledExternalTransfers'] },
}

/**
 * Whether these rights open what stands behind a menu entry. An empty list of account types closes the entries of all
 * three; one that is missing leaves them open, and so does one that names no type known here.
 */
export function isAllowed(id: MenuId, { permissions, inputTypes }: ProfilePermissions) {
  const { all = [], oneOf, inputType } = menuPermissions[id]
  const holds = (names: string[]) => names.every(name => permissions.includes(name))
  const types = accountTypes.filter(known => inputTypes?.some(({ type, typeInput }) => (type ?? typeInput) === known))
  const leavesOpen = types.length === 0 && inputTypes?.length !== 0
  return (
    holds(all) &&
    (!oneOf || oneOf.some(choice => holds([choice].flat()))) &&
    (!inputType || leavesOpen || types.includes(inputType))
  )
}
