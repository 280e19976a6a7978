/*
 * Gives the catalogue of term deposits, their conditions and the result of opening one. Products
 * hold components, and each component has its limits for days, amount and rate. Most components
 * come from a helper with common amounts, while two are written out because they lack upper limits
 * or have rate tiers.
 */
import type { ConditionsDocument } from '@/api/records/reports'
import type { TermDepositComponent, TermDepositProductsReply } from '@/api/records/termDeposits'
import { pdf } from './files'

/**
 * Stands for no upper limit, in days as well as in amounts. It is below Number.MAX_SAFE_INTEGER,
 * so it is held exactly and can be compared as an ordinary number.
 */
const UNLIMITED = 999_999_999_999_999

/**
 * Fits components with both ends of every range and no tiers: amounts are fixed at 100 to 50,000,
 * and the image has the component's own id.
 */
const component = (
  id: string,
  name: string,
  minDays: number,
  maxDays: number,
  minRatePercentage: number,
  maxRatePercentage: number,
): TermDepositComponent => ({
  id,
  name,
  imageID: id,
  minDays,
  maxDays,
  minAmount: 100,
  maxAmount: 50_000,
  minRatePercentage,
  maxRatePercentage,
  details: [],
})

/**
 * The limits vary on purpose-built edges: 'DP_LIVRE' has no maximum at all, and 'DP_90' has equal
 * ends, so its term is exactly 90 days. In 'DP_EUR_MP' the outer limits span the tiers in
 * `details`, with 11.5 and 20 as the lowest and highest rates. Fitting them doesn't mean a tier
 * applies: 1000 for 7 days fits, but the first tier starts at 200,000 and the second at 10 days.
 * Tiers also overlap: 200,000 for 30 days matches both.
 */
export const getTermAccount = {
  products: [
    {
      id: 'APLICACOES',
      name: 'Aplicações',
      description: 'Escolha o prazo que lhe convém.',
      infoUrl: 'https://bank.example/deposits/aplicacoes',
      imageID: 'APLICACOES',
      components: [
        component('DP_EUR', 'Depósito em euros', 30, 365, 0.5, 2),
        {
          id: 'DP_LIVRE',
          name: 'Depósito livre',
          imageID: 'DP_LIVRE',
          minDays: 11,
          minAmount: 2,
          minRatePercentage: 0.0005,
          details: [],
        },
        component('DP_90', 'Depósito a 90 dias', 90, 90, 0.00005, 0.00005),
      ],
    },
    {
      id: 'POUPANCA',
      name: 'Poupança',
      description: 'Poupe a longo prazo.',
      infoUrl: 'https://bank.example/deposits/poupanca',
      imageID: 'POUPANCA',
      components: [component('DP_MAD', 'Depósito Poupança', 365, 1825, 2, 3.2)],
    },
    {
      id: 'RENDIMENTO',
      name: 'Rendimento',
      description: 'Receba juros ao longo do prazo.',
      infoUrl: 'https://bank.example/deposits/rendimento',
      imageID: 'RENDIMENTO',
      components: [
        component('DP_MENSAL', 'Juros mensais', 180, 720, 1, 1.5),
        component('DP_ANUAL', 'Juros anuais', 365, 1095, 1.5, 2.5),
      ],
    },
    {
      id: 'DEP_PRAZO',
      name: 'Depósito a prazo',
      description: 'A taxa depende do montante e do prazo.',
      infoUrl: 'https://bank.example/deposits/prazo',
      imageId: 'DEP_PRAZO',
      components: [
        {
          id: 'DP_EUR_MP',
          name: 'Depósito por escalões',
          imageId: 'DP_EUR_MP',
          minDays: 5,
          maxDays: UNLIMITED,
          minAmount: 100,
          maxAmount: UNLIMITED,
          minRatePercentage: 11.5,
          maxRatePercentage: 20,
          details: [
            { minDays: 5, maxDays: UNLIMITED, minAmount: 200_000, maxAmount: 20_080_403, ratePercentage: 11.5 },
            { minDays: 10, maxDays: 9999, minAmount: 100, maxAmount: UNLIMITED, ratePercentage: 20 },
          ],
        },
      ],
    },
  ],
} as const satisfies TermDepositProductsReply

/**
 * The savings conditions use the same `pdf` content.
 */
export const getTermAccountConditions: ConditionsDocument = { file: pdf }

/** No `TermDepositResult`: the method of its link is a placeholder too. */
export const createTermAccount = {
  newTermAccount: 'string',
  initialDate: '2020-03-31',
  transferDate: '2020-03-31',
  interestRate: 0,
  product: 'string',
  component: 'string',
  report: { path: 'string', method: 'string' },
}
