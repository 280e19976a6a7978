import type { MessageId } from '@/i18n/messages'
import type { ExpensesDetailsOption } from '@/utils/businessConstants'

/** Who may bear the costs, in the order in which it is offered. */
export const costBearers: ExpensesDetailsOption[] = ['OUR', 'BEN', 'SHA']

export const costLabels: Record<ExpensesDetailsOption, MessageId> = {
  OUR: 'transfers.international.costs.our',
  BEN: 'transfers.international.costs.ben',
  SHA: 'transfers.international.costs.sha',
}
