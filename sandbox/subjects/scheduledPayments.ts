import type { Contract } from '../../src/api/records/login.ts'
import type { MaturityFilters, MaturityPage, PaymentMaturity } from '../../src/api/records/scheduledPayments.ts'
import { addDays, addMonths, DAY, nextWorkday, today } from '../calendar.ts'
import { pageOf } from '../paging.ts'
import { invalidField, requireText } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'

type Charge = { monthly: number; amount: number; description: string; account: string; group: string; fee?: number }

// Most are the monthly debits that books.ts shows among the past year's movements.
// biome-ignore format: one line for each
const charges: Record<Contract, Charge[]> = {
  private: [
    { monthly: 2, amount: -486.2, description: 'Prestação Crédito Habitação', account: '00412870530001', group: 'Casa', fee: 0 },
    { monthly: 6, amount: -185, description: 'Colégio das Amendoeiras', account: '00412870510002', group: 'Família' },
    { monthly: 8, amount: -67, description: 'Luz do Tejo', account: '00412870510001', group: 'Casa' },
    { monthly: 12, amount: -23, description: 'Águas da Colina', account: '00412870510001', group: 'Casa' },
    { monthly: 15, amount: -42.9, description: 'Fibra Lusa', account: '00412870510001', group: 'Casa' },
    { monthly: 15, amount: -38.4, description: 'Seguro de saúde', account: '00412870510002', group: 'Família', fee: 0.5 },
    { monthly: 21, amount: -55, description: 'Condomínio', account: '00412870510001', group: 'Casa' },
    { monthly: 28, amount: -4.16, description: 'Comissão de manutenção', account: '00412870510002', group: 'Família' },
  ],
  corporate: [
    { monthly: 8, amount: -1850, description: 'Renda do armazém', account: '00739104410002', group: 'Fornecedores', fee: 1.5 },
    { monthly: 20, amount: -4900, description: 'Pagamento ao Estado', account: '00739104410001', group: 'Tesouraria' },
    { monthly: 27, amount: -24800, description: 'Processamento de ordenados', account: '00739104410001', group: 'Tesouraria' },
  ],
}

function filters({ customer }: SignedInCall): MaturityFilters {
  // The client's number stands in each of their accounts' numbers.
  const id = customer.accounts[0]?.number.slice(0, 9) ?? customer.username
  const groups = [...new Set(charges[customer.contract].map(({ group }) => group))]
  return { clients: [{ id, name: customer.name }], defaultClient: id, groups, defaultGroup: groups[0] ?? '' }
}

function maturities(call: SignedInCall): MaturityPage {
  const { state, customer, query } = call
  const { defaultClient, groups } = filters(call)
  if (query.group ? !groups.includes(query.group) : query.client !== defaultClient) {
    throw invalidField(query.group ? 'group' : 'client')
  }
  const [first, last] = [requireText(query, 'startDate', DAY), requireText(query, 'endDate', DAY)]

  // From last month on, whose last days may have moved into this one.
  const months = Array.from({ length: 14 }, (_, index) => addMonths(`${today(state).slice(0, 8)}01`, index - 1))
  const all = months.flatMap(month =>
    charges[customer.contract].flatMap(({ monthly, amount, description, account, group, fee }, index) => {
      const date = nextWorkday(addDays(month, monthly - 1))
      if (date < first || date > last || (query.group && group !== query.group)) return []
      return {
        id: `${month.slice(0, 7)}-${index}`,
        accountOrBillingNumber: account,
        description,
        referenceItem: `${month.slice(5, 7)}/${month.slice(0, 4)}`,
        date,
        amount,
        currency: 'EUR',
        ...(fee !== undefined && { collection: fee, expirationDate: nextWorkday(addDays(date, 10)) }),
      } satisfies PaymentMaturity
    }),
  )
  const { rows, offset } = pageOf(all, query)
  return { scheduledPayments: rows, offset }
}

export const scheduledPaymentRoutes: Route[] = [
  { method: 'GET', path: 'scheduled-payments/filters', answer: filters },
  { method: 'GET', path: 'scheduled-payments', answer: maturities },
]
