/*
 * Gives the dashboard its words in both languages: the widget titles, the failure to load the
 * menu, the overview of assets and liabilities, and the personal finances. None of these texts
 * takes an argument, so each can be formatted by its id alone. `messages.ts` merges the table into
 * the catalogue.
 */
import type { Translations } from '../translations'

/**
 * The `menu.failure` texts tell users that they are logged in, so they hold only once a session
 * exists. The asterisk that ends `integratedPosition.official` points to a note, and
 * `integratedPosition.official.message` has the matching explanation about conversion; removing
 * one leaves the other without its counterpart. The space at the start of `expenses.total` is part
 * of the text in both languages and survives formatting. `expenses.modal.title` has its six months
 * written into the wording, so a different period needs a change to both languages.
 */
export const dashboard = {
  'dashboard.title': { PT: 'Dashboard', EN: 'Dashboard' },

  'menu.failure.title': { PT: 'Não foi possível carregar o menu', EN: 'The menu could not be loaded' },
  'menu.failure.message': {
    PT: 'A sua sessão está iniciada, mas não foi possível obter as operações disponíveis.',
    EN: 'You are logged in, but the operations available to you could not be loaded.',
  },
  'menu.failure.retry': { PT: 'Tentar novamente', EN: 'Try again' },

  'widgets.accounts': { PT: 'Contas', EN: 'Accounts' },
  'widgets.cards': { PT: 'Cartões', EN: 'Cards' },
  'widgets.checks': { PT: 'Cheques', EN: 'Checks' },
  'widgets.currencyExchange': { PT: 'Câmbios', EN: 'Exchange rates' },
  'widgets.currentAccounts': { PT: 'Contas à ordem', EN: 'Current accounts' },
  'widgets.expenses': { PT: 'Despesas', EN: 'Expenses' },
  'widgets.patrimony': { PT: 'Posição financeira', EN: 'Assets & liabilities' },
  'widgets.payments': { PT: 'Pagamentos', EN: 'Payments' },
  'widgets.savings': { PT: 'Poupanças', EN: 'Savings' },
  'widgets.scheduledPayments': { PT: 'Agenda de vencimentos', EN: 'Payment schedule' },
  'widgets.termAccounts': { PT: 'Contas a prazo', EN: 'Term accounts' },
  'widgets.transfer': { PT: 'Transferir', EN: 'Transfer' },
  'widgets.withdrawal': { PT: 'Levantamento', EN: 'Withdrawal' },

  'integratedPosition.assets': { PT: 'Ativos', EN: 'Assets' },
  'integratedPosition.liabilities': { PT: 'Passivos', EN: 'Liabilities' },
  'integratedPosition.official': { PT: 'Valor expresso na moeda oficial*', EN: 'Amount displayed in local currency*' },
  'integratedPosition.other': { PT: 'Outros', EN: 'Others' },
  'integratedPosition.title': { PT: 'Posição Financeira', EN: 'Assets & Liabilities' },
  'integratedPosition.total': { PT: 'Total', EN: 'Total' },
  'integratedPosition.empty.assets': { PT: 'Não existem ativos', EN: 'There are no available assets' },
  'integratedPosition.empty.liabilities': { PT: 'Não existem passivos', EN: 'There are no available liabilities' },
  'integratedPosition.empty.other': { PT: 'Não existem outros', EN: 'There are no other amounts to display' },
  'integratedPosition.official.message': {
    PT: 'Os valores noutras moedas são convertidos para a moeda oficial',
    EN: 'Amounts in other currencies are converted to the local currency',
  },

  'expenses.expenses': { PT: 'Despesas', EN: 'Expenses' },
  'expenses.income': { PT: 'Receitas', EN: 'Income' },
  'expenses.title': { PT: 'Finanças Pessoais', EN: 'Personal Finances' },
  'expenses.total': { PT: ' Total', EN: ' Total' },
  'expenses.modal.title': { PT: 'Últimos 6 meses', EN: 'Last 6 months' },
} satisfies Translations
