/*
 * Gives a customer's assets, liabilities and other positions in two variants. `withOptions` is
 * written out in full, with a converted euro total for the report and for each group; `default` is
 * derived from it by dropping those totals. Only `withOptions` needs editing for assets and
 * liabilities, while `other` is empty in the default variant.
 */
import type { IntegratedPositionReply, PatrimonyReport } from '@/api/records/patrimony'

/**
 * `official` is passed in, not converted here. The figures below fit 500 AKZ or 1/0.9 USD to the
 * euro: 9000 + 500,000 / 500 + 1000 × 0.9 = 10,900, which is also the sum of the asset groups,
 * 7500 + 1000 + 2400.
 */
const totals = (euros: number, kwanzas: number, dollars: number, official: number) => ({
  items: [
    { amount: euros, currency: 'EUR' },
    { amount: kwanzas, currency: 'AKZ' },
    { amount: dollars, currency: 'USD' },
  ],
  official: { amount: official, currency: 'EUR' },
})

/**
 * Liabilities are negative throughout, in totals and accounts alike: -12,500 EUR and -250,000 AKZ
 * (-500 EUR) give -13,000.
 */
const withOptions: IntegratedPositionReply = {
  assets: {
    type: 'assets',
    total: totals(9000, 500_000, 1000, 10_900),
    items: [
      {
        name: 'Depósitos a prazo',
        total: 7500,
        accounts: [
          { name: 'Poupança Futuro', amount: 2500, currency: 'EUR' },
          { name: 'Aplicação Trimestral', amount: 5000, currency: 'EUR' },
        ],
      },
      {
        name: 'Poupança em kwanzas',
        total: 1000,
        accounts: [{ name: 'Poupança Kwanza', amount: 500_000, currency: 'AKZ' }],
      },
      {
        name: 'Contas poupança',
        total: 2400,
        accounts: [
          { name: '0500039951848800010001', amount: 1200, currency: 'EUR' },
          { name: '0500039951848800020001', amount: 300, currency: 'EUR' },
          { name: '0500039951848800030001', amount: 1000, currency: 'USD' },
        ],
      },
    ],
  },
  liabilities: {
    type: 'liabilities',
    total: totals(-12_500, -250_000, 0, -13_000),
    items: [
      {
        name: 'Créditos',
        total: -13_000,
        accounts: [
          { name: 'Crédito Automóvel', amount: -12_500, currency: 'EUR' },
          { name: 'Crédito Pessoal', amount: -250_000, currency: 'AKZ' },
        ],
      },
    ],
  },
  other: {
    type: 'other',
    total: totals(750, 0, 0, 750),
    items: [{ name: 'Garantias', total: 750, accounts: [{ name: 'Garantia bancária', amount: 750, currency: 'EUR' }] }],
  },
}

/**
 * Builds new objects instead of deleting keys, so `withOptions` keeps its totals. The `accounts`
 * arrays are not copied: both variants point to the same ones.
 */
const withoutOfficialTotals = ({ type, total, items }: PatrimonyReport): PatrimonyReport => ({
  type,
  total: { items: total.items },
  items: items.map(({ name, accounts }) => ({ name, accounts })),
})

export const getIntegratedPosition = {
  default: {
    assets: withoutOfficialTotals(withOptions.assets),
    liabilities: withoutOfficialTotals(withOptions.liabilities),
    other: withoutOfficialTotals({ type: 'other', total: totals(0, 0, 0, 0), items: [] }),
  },
  withOptions,
}
