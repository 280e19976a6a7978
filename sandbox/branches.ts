import type { DeliveryBranch } from '../src/api/records/branches.ts'

const branch = (code: string, name: string, address: string, district: string): DeliveryBranch => ({
  code,
  name,
  address,
  district,
  zipCode: '',
  zone: '',
  phone: '',
  manager: '',
})

/** Where cheque books and cards can be collected. */
export const branches = [
  branch('0041', 'Lisboa - Avenida', 'Avenida das Tílias, 110', 'Lisboa'),
  branch('0073', 'Porto - Ribeira', 'Cais Novo, 20', 'Porto'),
  branch('0058', 'Coimbra - Baixa', 'Rua dos Oleiros, 7', 'Coimbra'),
]
