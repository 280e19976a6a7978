/*
 * Adds up what a customer owns and owes. Accounts, goals, cards and loans are first brought to one
 * shape, then divided by the sign of their amounts into assets and liabilities, and each side is
 * totalled by currency and in euros. Debts stay negative throughout.
 */
import type { Money } from '../../src/api/records/money.ts'
import type { IntegratedPositionReply, PatrimonyReport } from '../../src/api/records/patrimony.ts'
import { cents, sum } from '../ledger.ts'
import type { Route, SignedInCall } from '../route.ts'
import { balanceOf } from '../wallets.ts'
import { eurosFor } from './exchangeRates.ts'
import { activeGoals } from './savings.ts'

type Holding = Money & { name?: string }

/**
 * The translated names serve as keys of the groups, so two groups in one report must not share a
 * name, or the later would replace the earlier.
 */
const groupNames = {
  current: { PT: 'Contas à ordem', EN: 'Current accounts' },
  term: { PT: 'Depósitos a prazo', EN: 'Term deposits' },
  goals: { PT: 'Poupanças por objectivos', EN: 'Goal savings' },
  cards: { PT: 'Cartões', EN: 'Cards' },
  overdrafts: { PT: 'Descobertos', EN: 'Overdrafts' },
  credit: { PT: 'Créditos', EN: 'Loans' },
}

/**
 * Each amount is converted and passed through cents by itself, before the sum.
 */
const inEuros = (holdings: Holding[]) =>
  sum(holdings.map(({ amount, currency }) => ({ amount: cents(amount * eurosFor(currency)) })))

function report(groups: Record<string, Holding[]>): PatrimonyReport {
  // The set gives one total for each currency present, in that currency: 100 EUR, 20 EUR and 50
  // USD make two items, 120 EUR and 50 USD. The official total converts everything instead.
  const all = Object.values(groups).flat()
  const items = [...new Set(all.map(({ currency }) => currency))].map(currency => ({
    currency,
    amount: sum(all.filter(holding => holding.currency === currency)),
  }))
  return {
    total: { items, official: { amount: inEuros(all), currency: 'EUR' } },
    items: Object.entries(groups)
      .filter(([, accounts]) => accounts.length > 0)
      .map(([name, accounts]) => ({ name, total: inEuros(accounts), accounts })),
  }
}

const holding = (name: string | undefined, amount: number, currency = 'EUR'): Holding => ({ name, amount, currency })

/** Money that a customer moves between their own changes no total here. */
function integratedPosition({ customer, language }: SignedInCall): IntegratedPositionReply {
  const [current = [], term = []] = [customer.accounts, customer.termAccounts].map(accounts =>
    accounts.map(({ name, balance, currency }) => holding(name, balance, currency)),
  )
  const goals = activeGoals({ customer }).map(({ name, currentAmount, currency }) =>
    holding(name, currentAmount, currency),
  )
  const cards = customer.cards.map(card => holding(card.name, balanceOf(card), card.currency))
  // The debt is negated to match overdrafts, so 5000 is listed as -5000.
  const loans = customer.creditAccounts.map(({ name, debtToEquity, currency }) =>
    holding(name, -debtToEquity, currency),
  )
  // A current account at exactly 0 is an asset, but a card at 0 appears on neither side. Groups
  // left empty by the filters are dropped by report.
  return {
    assets: report({
      [groupNames.current[language]]: current.filter(({ amount }) => amount >= 0),
      [groupNames.term[language]]: term,
      [groupNames.goals[language]]: goals,
      [groupNames.cards[language]]: cards.filter(({ amount }) => amount > 0),
    }),
    liabilities: report({
      [groupNames.overdrafts[language]]: current.filter(({ amount }) => amount < 0),
      [groupNames.credit[language]]: loans,
      [groupNames.cards[language]]: cards.filter(({ amount }) => amount < 0),
    }),
    other: report({}),
  }
}

export const patrimonyRoutes: Route[] = [
  { method: 'GET', path: 'patrimony/integrated-position', answer: integratedPosition },
]
