/*
 * Turns short plans into full `Transfer` records for a private and a corporate set of accounts.
 * Both exported functions pass their plans to `schedule`, which sorts them by kind, numbers them
 * and works out their dates. The dates count from the day of the call, so the plans don't go
 * stale.
 */
import { addDays, addMonths, dayOf, monthlyDays, nextWorkday } from './calendar.ts'
import type { Transfer } from './clearing.ts'

type Plan = { from: string; to: readonly [account: string, owner: string]; amount: number; description: string } & (
  | { inDays: number }
  | { monthly: number }
)

function schedule(firstNumber: number, plans: Partial<Record<Transfer['kind'], Plan[]>>): Transfer[] {
  // This is the machine's clock; a state's `clockAhead` has no part in it.
  const today = dayOf(Date.now())

  function datesOf(plan: Plan) {
    // The field that is present decides the kind of plan. A single transfer starts and comes next
    // on the same day and has an empty end date.
    if ('inDays' in plan) {
      const day = nextWorkday(addDays(today, plan.inDays))
      return { isRecurringTransfer: false, startDate: day, nextTransferDate: day, endDate: '' }
    }
    // The range begins fourteen months back, so the first day lies in the past while `find` takes
    // the first that isn't before today. Both picks need the days in ascending order.
    const days = monthlyDays(plan.monthly, addMonths(today, -14), addMonths(today, 11))
    return {
      isRecurringTransfer: true,
      recurringFrequencyDescription: 'Mensal',
      startDate: days[0] ?? today,
      nextTransferDate: days.find(day => day >= today) ?? today,
      endDate: days.at(-1) ?? today,
    }
  }

  // This list, not the order of the keys in `plans`, sets the numbering. The private plans get
  // 71400001 to 71400003 for the internal ones and then 71400004 and 71400005, so one more
  // internal plan would shift the national numbers.
  return (['internal', 'national', 'SPTR'] as const)
    .flatMap(kind => (plans[kind] ?? []).map(plan => ({ kind, plan })))
    .map(({ kind, plan }, index) => ({
      kind,
      transferNumber: String(firstNumber + index),
      originAccount: plan.from,
      destinationAccount: plan.to[0],
      destinationAccountOwner: plan.to[1],
      description: plan.description,
      amount: plan.amount,
      currency: 'EUR',
      expenses: [],
      ...datesOf(plan),
    }))
}

// The monthly ones are those that books.ts shows among the past year's movements.

const [salary, family] = ['00412870510001', '00412870510002']
const school = ['PT50009800120004471902655', 'Colégio das Amendoeiras'] as const

// biome-ignore format: one line for each
export const privateSchedule = () => schedule(71_400_001, {
  internal: [
    { from: salary, to: [family, 'Ana Ribeiro'], amount: 350, description: 'Transferência para Conta Família', monthly: 26 },
    { from: salary, to: ['00412655310001', 'Marta Figueiredo'], amount: 120, description: 'Aulas de música', monthly: 5 },
    { from: family, to: [salary, 'Ana Ribeiro'], amount: 900, description: 'Férias', inDays: 45 },
  ],
  national: [
    { from: salary, to: ['PT50009800015566778800188', 'Tiago Nunes'], amount: 75, description: 'Prenda de anos', inDays: 12 },
    { from: family, to: school, amount: 240, description: 'Visita de estudo', inDays: 20 },
  ],
})

const [company, suppliers] = ['00739104410001', '00739104410002']
/**
 * Paid by 26 weekly plans, from 3 to 178 days ahead, with amounts that cycle from 2400 to 3660 in
 * steps of 315.
 */
const fishMarket = ['PT50009700310009917264031', 'Lota da Barra'] as const

// biome-ignore format: one line for each
export const corporateSchedule = () => schedule(82_900_001, {
  internal: [
    { from: company, to: [suppliers, 'Moinho Novo, Lda.'], amount: 3000, description: 'Transferência para Conta Fornecedores', monthly: 10 },
    { from: suppliers, to: ['00738812010001', 'Latoaria Moderna'], amount: 1840.5, description: 'Fatura 311', inDays: 9 },
  ],
  // More than one page.
  national: Array.from({ length: 26 }, (_, week) => (
    { from: company, to: fishMarket, amount: 2400 + (week % 5) * 315, description: `Pescado, lote ${week + 1}`, inDays: 3 + 7 * week }
  )),
  SPTR: [
    { from: company, to: ['PT50009600440002718281845', 'Estaleiros do Cabo'], amount: 38_500, description: 'Sinal da câmara frigorífica', inDays: 30 },
  ],
})
