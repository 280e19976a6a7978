import type { DeliveryBranch } from '@/api/records/branches'

export const deliveryBranch: DeliveryBranch = {
  code: '0001',
  name: 'Agência Central',
  address: 'Avenida do Mar, 1',
  zipCode: '1000-001',
  district: 'Lisboa',
  zone: 'Centro',
  phone: '210000001',
  manager: 'Paulo Reis',
}
