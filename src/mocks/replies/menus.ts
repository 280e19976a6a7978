/*
 * Gives the entries of four menus, keyed by menu name. `item` makes a plain entry and `folder` an
 * entry with children. Entries that stand in both the main and the dashboard menu are constants,
 * so their id and title can't drift apart.
 */
import type { MenuItem, MenusReply } from '@/api/records/menus'

const item = (id: string, title: string): MenuItem => ({ id, title, state: '' })
/**
 * A folder is an item with `items` added, so code can tell the two apart by that key; called
 * without children, it would still get an empty array.
 */
const folder = (id: string, title: string, ...items: MenuItem[]): MenuItem => ({ ...item(id, title), items })

const goals = item('goal-savings', 'Objetivos de poupança')
const cardless = item('cardless-withdrawal', 'Levantamento sem cartão')
const checks = item('checks', 'Cheques')
const newDeposit = item('request-savings-account', 'Constituir depósito')
const cards = item('cards', 'Cartões')

/**
 * 'scheduled-transfers' is written out because `item` would give it a `state`, and this entry has
 * none. The footer menu is present but empty, so its key can be read without a check.
 */
export const menusSample: MenusReply = {
  'main-menu': [
    item('scheduled-payment', 'Agenda'),
    item('patrimony', 'Património'),
    folder('FOLDER23', 'Contas', item('current-accounts', 'Contas à ordem'), item('credit-accounts', 'Créditos')),
    item('transfers', 'Transferências'),
    folder(
      'FOLDER35',
      'Pagamentos',
      item('payments-dstv', 'Televisão'),
      item('payments-netvend', 'Eletricidade'),
      item('payments-topup', 'Carregamentos'),
    ),
    checks,
    folder('FOLDER50', 'Poupanças', item('term-accounts', 'Depósitos a prazo'), newDeposit, goals),
    item('exchange-rate', 'Câmbios'),
    cardless,
    item('personal-finances', 'Finanças pessoais'),
    cards,
    item('request-card', 'Pedir cartão'),
    { id: 'scheduled-transfers', title: 'Transferências agendadas' },
  ],
  'footer-menu': [],
  'dashboard-menu': [item('angola-payments', 'Pagamentos'), goals, cardless, checks, newDeposit, cards],
  'settings-menu': [item('settings1', 'Settings 1'), item('settings2', 'Settings 2')],
}
