import type { Language } from '../../src/api/records/configuration.ts'
import type { MenuItem, MenusReply } from '../../src/api/records/menus.ts'
import { requireText } from '../Refusal.ts'
import type { Route } from '../route.ts'

const titles = {
  FOLDER23: { PT: 'Contas', EN: 'Accounts' },
  FOLDER28: { PT: 'Transferências', EN: 'Transfers' },
  FOLDER35: { PT: 'Pagamentos', EN: 'Payments' },
  FOLDER42: { PT: 'Cartões', EN: 'Cards' },
  FOLDER50: { PT: 'Poupanças', EN: 'Savings' },
  'current-accounts': { PT: 'Contas à ordem', EN: 'Current accounts' },
  'credit-accounts': { PT: 'Créditos', EN: 'Loans' },
  patrimony: { PT: 'Posição integrada', EN: 'Integrated position' },
  'pending-operations': { PT: 'Operações pendentes', EN: 'Pending operations' },
  transfers: { PT: 'Transferir', EN: 'Transfer' },
  'scheduled-transfers': { PT: 'Agendadas', EN: 'Scheduled' },
  'transfers-frequent-operations': { PT: 'Frequentes', EN: 'Frequent' },
  'service-payments': { PT: 'Pagar serviços', EN: 'Pay a bill' },
  'phone-payments': { PT: 'Carregamentos', EN: 'Phone top-ups' },
  'taxes-payments': { PT: 'Impostos', EN: 'Taxes' },
  'payments-frequent-operations': { PT: 'Frequentes', EN: 'Frequent' },
  'scheduled-payment': { PT: 'Agenda', EN: 'Agenda' },
  cards: { PT: 'Os meus cartões', EN: 'My cards' },
  'request-card': { PT: 'Pedir cartão', EN: 'Request a card' },
  'cardless-withdrawal': { PT: 'Levantar sem cartão', EN: 'Cardless cash' },
  'term-accounts': { PT: 'Depósitos a prazo', EN: 'Term deposits' },
  'request-savings-account': { PT: 'Novo depósito', EN: 'New deposit' },
  'goal-savings': { PT: 'Objetivos', EN: 'Goals' },
  checks: { PT: 'Cheques', EN: 'Cheques' },
  'personal-finances': { PT: 'Finanças pessoais', EN: 'Personal finances' },
  'exchange-rate': { PT: 'Câmbios', EN: 'Exchange rates' },
}

type Id = keyof typeof titles

// Everybody gets the same menus: it is the application that filters them by permission.
function menus(language: Language): MenusReply {
  const entry = (id: Id): MenuItem => ({ id, title: titles[id][language], state: id === 'goal-savings' ? 'new' : '' })
  const entries = (...ids: Id[]) => ids.map(entry)
  const folder = (id: Id, ...ids: Id[]) => ({ ...entry(id), items: entries(...ids) })
  return {
    'main-menu': [
      folder('FOLDER23', 'current-accounts', 'credit-accounts'),
      ...entries('patrimony', 'pending-operations'),
      folder('FOLDER28', 'transfers', 'scheduled-transfers', 'transfers-frequent-operations'),
      folder('FOLDER35', 'service-payments', 'phone-payments', 'taxes-payments', 'payments-frequent-operations'),
      folder('FOLDER42', 'cards', 'request-card', 'cardless-withdrawal'),
      folder('FOLDER50', 'term-accounts', 'request-savings-account', 'goal-savings'),
      ...entries('scheduled-payment', 'checks', 'personal-finances', 'exchange-rate'),
    ],
    'dashboard-menu': entries(
      'transfers',
      'service-payments',
      'pending-operations',
      'cards',
      'goal-savings',
      'cardless-withdrawal',
      'checks',
    ),
    'footer-menu': [],
    'settings-menu': [],
  }
}

export const menuRoutes: Route[] = [
  {
    method: 'GET',
    path: 'app/menus',
    answer({ query, language }) {
      requireText(query, 'language')
      return menus(language)
    },
  },
]
