/*
 * Answers the request for the menus with four lists, two of them empty, in the language of the
 * call. The menus hold only ids, arranged in folders and plain entries, and each id is looked up
 * in one table of titles when the reply is built. An entry that stands in several menus therefore
 * has the same title in all of them.
 */
import type { Language } from '../../src/api/records/configuration.ts'
import type { MenuItem, MenusReply } from '../../src/api/records/menus.ts'
import { requireText } from '../Refusal.ts'
import type { Route } from '../route.ts'

// An entry is called as its screen is, unless that is the name of its folder too.
const titles = {
  FOLDER23: { PT: 'Contas', EN: 'Accounts' },
  FOLDER28: { PT: 'Transferências', EN: 'Transfers' },
  FOLDER35: { PT: 'Pagamentos', EN: 'Payments' },
  FOLDER42: { PT: 'Cartões', EN: 'Cards' },
  FOLDER50: { PT: 'Poupanças', EN: 'Savings' },
  'current-accounts': { PT: 'Contas à ordem', EN: 'Current accounts' },
  'credit-accounts': { PT: 'Contas de Crédito', EN: 'Credit Accounts' },
  patrimony: { PT: 'Posição Financeira', EN: 'Assets & Liabilities' },
  'pending-operations': { PT: 'Operações Pendentes', EN: 'Pending Operations' },
  transfers: { PT: 'Transferir', EN: 'Transfer' },
  'scheduled-transfers': { PT: 'Transferências Agendadas', EN: 'Scheduled Transfers' },
  'transfers-frequent-operations': { PT: 'Transferências Frequentes', EN: 'Frequent Transfers' },
  'service-payments': { PT: 'Pagamento de serviços', EN: 'Service payment' },
  'angola-payments': { PT: 'Telemóvel e telefone', EN: 'Mobile and phone' },
  'taxes-payments': { PT: 'Pagamento de impostos', EN: 'Taxes payment' },
  'payments-frequent-operations': { PT: 'Pagamentos Frequentes', EN: 'Frequent Payments' },
  'scheduled-payment': { PT: 'Agenda de Vencimentos', EN: 'Payment Schedule' },
  cards: { PT: 'Os meus cartões', EN: 'My cards' },
  'request-card': { PT: 'Pedir Cartão', EN: 'Request Card' },
  'cardless-withdrawal': { PT: 'Levantamento', EN: 'Cardless withdrawal' },
  'term-accounts': { PT: 'Contas a Prazo', EN: 'Term Accounts' },
  'request-savings-account': { PT: 'Constituição de Poupança', EN: 'New Savings Account' },
  'goal-savings': { PT: 'Poupanças por objectivos', EN: 'Goal Savings' },
  checks: { PT: 'Cheques', EN: 'Checks' },
  'personal-finances': { PT: 'Finanças Pessoais', EN: 'Personal Finances' },
  'exchange-rate': { PT: 'Consulta de Câmbios', EN: 'Exchange Rates' },
}

/**
 * Taken from the table itself, so a menu that names an id without a title does not compile.
 */
type Id = keyof typeof titles

// Everybody gets the same menus: it is the application that filters them by permission.
function menus(language: Language): MenusReply {
  // The state is an empty string except for goal-savings, which is marked as new wherever it is
  // listed: in its folder and on the dashboard.
  const entry = (id: Id): MenuItem => ({ id, title: titles[id][language], state: id === 'goal-savings' ? 'new' : '' })
  const entries = (...ids: Id[]) => ids.map(entry)
  // The first id titles the folder and the rest become its items, in the order given. FOLDER23
  // thus becomes an entry called "Accounts" that holds the current and the credit accounts.
  const folder = (id: Id, ...ids: Id[]) => ({ ...entry(id), items: entries(...ids) })
  // A folder is one item, whereas entries gives a list, which has to be spread to stand at the
  // same level as the folders. The order written here is the order in the reply.
  return {
    'main-menu': [
      folder('FOLDER23', 'current-accounts', 'credit-accounts'),
      ...entries('patrimony', 'pending-operations'),
      folder('FOLDER28', 'transfers', 'scheduled-transfers', 'transfers-frequent-operations'),
      folder('FOLDER35', 'service-payments', 'angola-payments', 'taxes-payments', 'payments-frequent-operations'),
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
      // Called only to refuse a request that lacks the parameter; the titles follow the language
      // of the call.
      requireText(query, 'language')
      return menus(language)
    },
  },
]
