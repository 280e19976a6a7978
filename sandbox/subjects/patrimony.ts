import type { Money } from '../../src/api/records/money.ts'
import type { IntegratedPositionReply, PatrimonyReport } from '../../src/api/records/patrimony.ts'
import { cents, sum } from '../ledger.ts'
import type { Route, SignedInCall } from '../route.ts'
import { eurosFor } from './exchangeRates.ts'

type Holding = Money & { name?: string }

const groupNames = {
  current: { PT: 'Contas à ordem', EN: 'Current accounts' },
  term: { PT: 'Depósitos a prazo', EN: 'Term deposits' },
  overdrafts: { PT: 'Descobertos', EN: 'Overdrafts' },
  credit: { PT: 'Créditos', EN: 'Loans' },
}

const inEuros = (holdings: Holding[]) =>
  sum(holdings.map(({ amount, currency }) => ({ amount: cents(amount * eurosFor(currency)) })))

function report(groups: Record<string, Holding[]>): PatrimonyReport {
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

function integratedPosition({ customer, language }: SignedInCall): IntegratedPositionReply {
  const [current = [], term = []] = [customer.accounts, customer.termAccounts].map(accounts =>
    accounts.map(({ name, balance, currency }) => ({ name, amount: balance, currency })),
  )
  const loans = customer.creditAccounts.map(({ name, debtToEquity, currency }) => ({
    name,
    amount: -debtToEquity,
    currency,
  }))
  return {
    assets: report({
      [groupNames.current[language]]: current.filter(({ amount }) => amount >= 0),
      [groupNames.term[language]]: term,
    }),
    liabilities: report({
      [groupNames.overdrafts[language]]: current.filter(({ amount }) => amount < 0),
      [groupNames.credit[language]]: loans,
    }),
    other: report({}),
  }
}

export const patrimonyRoutes: Route[] = [
  { method: 'GET', path: 'patrimony/integrated-position', answer: integratedPosition },
]
