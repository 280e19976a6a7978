import type { CheckLot, ChecksInformations, ChecksPricing } from '@/api/records/checks'
import { deliveryBranch } from './deliveryBranch'

export const checksInformations = {
  checkTypes: [
    { type: 'AV', currency: 'AKZ', description: 'Cheque avulso', amount: 1 },
    { type: 'AD', currency: 'AKZ', description: 'Módulo de 2 cheques', amount: 2 },
    { type: 'A1', currency: 'AKZ', description: 'Módulo de 3 cheques', amount: 3 },
    { type: 'A2', currency: 'AKZ', description: 'Módulo de 5 cheques', amount: 5 },
  ],
  branches: [
    deliveryBranch,
    {
      code: '0002',
      name: 'Agência da Ribeira',
      address: 'Cais Novo, 20',
      zipCode: '4000-002',
      district: 'Porto',
      zone: '',
      phone: '220000002',
      manager: 'Sara Melo',
    },
    {
      code: '0003',
      name: 'Agência da Baía',
      address: 'Rua da Baía, 3',
      zipCode: '8000-003',
      district: '',
      zone: '',
      phone: '',
      manager: 'Nuno Vaz',
    },
  ],
} as const satisfies ChecksInformations

const lot = (first: number, count: number, fields?: Partial<CheckLot>): CheckLot => ({
  id: String(first + count - 1),
  number: Array.from({ length: count }, (_, index) => String(first + index)),
  currency: 'EUR',
  emission: '03-04-2018',
  validity: '03-04-2019',
  typeDescription: 'Cheque cruzado',
  blocked: false,
  blockReason: '',
  ...fields,
})

const stolen = { blocked: true, blockReason: 'Roubo' }

export const getChecks = [
  lot(100_001, 6),
  lot(100_007, 1, stolen),
  lot(100_008, 4),
  lot(100_012, 2, stolen),
  lot(100_014, 1, { currency: 'AKZ' }),
  lot(100_015, 3, stolen),
] as const satisfies CheckLot[]

export const getChecksRequest: ChecksPricing = {
  sumAppliedPricing: 0.12,
  sumAppliedTaxes: 1,
  sumAppliedComissions: 0,
  sumAppliedExpenses: 0,
  sumOtherDebits: 0,
  expensesCurrency: 'EUR',
}
