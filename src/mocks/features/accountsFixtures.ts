import type { AccountDetailsReply, AccountGroupsReply, BalanceReport } from '@/api/records/accounts'
import { normalizeAccountLists } from '@/features/accounts/normalizer'
import { accountsSample } from '../replies/accountsSample'
import { pngHead } from '../replies/files'

const branch = { branch: '0500', branchDescription: 'SERVICOS CENTRAIS' }

const details = {
  current: {
    accounting: -8502,
    available: -9402.77,
    authorized: -9402.77,
    averageAccounting: 0,
    pendingDebit: 899.77,
    pendingCredit: 1,
    overdraftLimit: 0,
    bin: '099905009518483000357',
    iban: 'PT50099905009518483000357',
    bicSwift: 'TESTPTPLXXX',
    ...branch,
    isDefault: false,
    report: { path: 'accounts/03995184830003/report', method: 'GET' },
    accountNumber: '03995184830003',
    firstAccountHolder: 'Ana Ferreira',
    minimumBalance: 70,
    extractTypeDescription: 'Individual',
    extractPeriodicityDescription: 'Diaria',
    lastExtractNumber: '007',
    lastExtractDate: '2008-04-02',
    clientEntities: ['Ana Ferreira', 'Luís Ferreira', 'Clara Ferreira', 'Pedro Ferreira', 'Rosa Ferreira'].map(
      (name, index) => ({ name, clientRelationship: `Titular 0${index + 1}` }),
    ),
  },
  escrow: { accounting: -0.1, available: 4999.9, averageAccounting: 0, branch: branch.branch },
  term: {
    number: '03995184840001',
    name: 'Poupança Futuro',
    balance: 2500,
    currency: 'EUR',
    paydays: 1689,
    interestRate: 2,
    constitutionDate: '2008-04-02',
    maturityDate: '2012-11-21',
    isSaving: false,
    ...branch,
    product: 'DEP_PRAZO',
    component: 'DP_EUR',
    componentDescription: 'Depósito em euros',
    counter: '0500',
  },
  credit: {
    number: '03995184850001',
    name: 'Crédito Automóvel',
    currency: 'EUR',
    counter: '0500',
    product: 'BF_AUTOMOV',
    component: 'AUTO_EUR',
  },
  defaultImage: pngHead,
  accountImages: [{ product: 'DEP_PRAZO', component: 'DP_EUR', image: pngHead }],
} satisfies AccountDetailsReply

const points = (amounts: Record<string, number>) => Object.entries(amounts).map(([date, amount]) => ({ date, amount }))

const history: BalanceReport = {
  day: points({
    '2017-04-25': 1240,
    '2017-04-26': 1105.5,
    '2017-04-27': 1013.56,
    '2017-04-28': 913.56,
    '2017-04-29': 855.42,
    '2017-04-30': 822.92,
  }),
  week: points({
    '2017-03-26': 410,
    '2017-04-02': 1810,
    '2017-04-09': 1622.3,
    '2017-04-16': 1490,
    '2017-04-23': 1275.8,
    '2017-04-30': 822.92,
  }),
  month: points({
    '2016-11-30': 640,
    '2016-12-31': -120.4,
    '2017-01-31': 215,
    '2017-02-28': 530.75,
    '2017-03-31': 380,
    '2017-04-30': 822.92,
  }),
}

export const accountsFixtures = {
  getAccounts: { raw: accountsSample, normalized: normalizeAccountLists(accountsSample) },
  getAccountDetails: { raw: details },
  getRecentBalanceHistory: { raw: history },
  getAccountsGroups: {
    accountGroups: ['Conta1', 'Group1', 'Group2', 'Família', 'Negócio', 'Poupanças'],
  } satisfies AccountGroupsReply,
}
