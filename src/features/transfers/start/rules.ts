import { Permissions } from '@/api/Permissions'
import type { TransferTypeInfo } from '@/api/records/transfers'
import type { DebitAccount } from '@/features/accounts/types'
import type { MessageId } from '@/i18n/messages'
import { type TransferType, transferTypes } from '@/utils/businessConstants'
import { isSameAccount } from '@/utils/formatters'

type Payer = { debitAccount: DebitAccount; officialCurrency: string | undefined }

/** Where the bank's own currency isn't known, every account may be in it: the bank judges the order. */
const paysOfficially = ({ debitAccount, officialCurrency }: Payer) =>
  !officialCurrency || debitAccount.currency === officialCurrency

/** The bank converts only from its own currency. */
const canReach = (payer: Payer, currency: string | undefined) =>
  paysOfficially(payer) || payer.debitAccount.currency === currency

/** The numbers of the customer's own accounts that the debit account can pay into. */
export const getAvailableCreditAccounts = (accounts: readonly DebitAccount[], payer: Payer) =>
  accounts
    .filter(({ number, currency }) => number !== payer.debitAccount.number && canReach(payer, currency))
    .map(({ number }) => number)

const permissionOf = {
  internal: Permissions.InternalBankTransfer,
  national: Permissions.NationalBankTransfer,
  international: Permissions.InternationalBankTransfer,
}

const takeForeignCurrency = ['current', 'term', 'credit', 'accounting']

/** The type of transfer that an identified destination calls for, or why the customer can't make it. */
export function judgeDestination(
  { type: named = '', destinationAccount, currency, accountType }: Partial<TransferTypeInfo>,
  payer: Payer,
  permissions: readonly string[],
): { type: TransferType } | { refusal: MessageId } {
  const type = Object.values(transferTypes).find(each => each === named.toLowerCase())
  if (!type || !permissions.includes(permissionOf[type])) return { refusal: 'transfers.permission' }
  if (isSameAccount(payer.debitAccount.number, destinationAccount)) return { refusal: 'transfers.sameAccount' }
  if (type === 'international') return { refusal: 'transfers.international.unallowed' }

  const fits = canReach(payer, currency) && takeForeignCurrency.includes(accountType ?? '')
  return type === 'internal' && !paysOfficially(payer) && !fits ? { refusal: 'transfers.internal.unallowed' } : { type }
}
