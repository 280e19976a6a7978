/*
 * Serves the saved beneficiaries, as a list and one by one, from fixed data. Both routes first
 * pick the list of the customer's contract, so a customer reaches only the entries of that
 * contract. Nothing here changes the lists.
 */
import type { SavedBeneficiary } from '../../src/api/records/beneficiaries.ts'
import type { Contract } from '../../src/api/records/login.ts'
import { invalidField } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'

const formats = { account: '00001', nib: '00002', iban: '00003' }

/**
 * The id is kept as text because the route compares it with a path parameter. It also ends the
 * phone number, padded to two digits: id 3 gives `103`.
 */
const saved = (
  id: number,
  name: string,
  format: keyof typeof formats,
  reference: string,
  mailbox: string,
): SavedBeneficiary => ({
  id: String(id),
  name,
  reference,
  format: formats[format],
  email: `${mailbox}@example.com`,
  phone: `+351 910 000 1${String(id).padStart(2, '0')}`,
})

const beneficiaries: Record<Contract, SavedBeneficiary[]> = {
  private: [
    saved(1, 'Colégio das Amendoeiras', 'iban', 'PT50009800120004471902655', 'secretaria'),
    saved(2, 'Marta Figueiredo', 'account', '00412655310001', 'marta.figueiredo'),
    saved(3, 'Miguel Ribeiro', 'nib', '009703450001288430172', 'miguel.ribeiro'),
    saved(4, 'Moinho Novo, Lda.', 'account', '00739104410001', 'tesouraria'),
    saved(5, 'Tiago Nunes', 'iban', 'PT50009800015566778800188', 'tiago.nunes'),
  ],
  corporate: [
    saved(6, 'Ana Ribeiro', 'account', '00412870510001', 'ana.ribeiro'),
    saved(7, 'Latoaria Moderna', 'account', '00738812010001', 'latoaria'),
    saved(8, 'Lota da Barra', 'iban', 'PT50009700310009917264031', 'lota'),
  ],
}

export const beneficiaryRoutes: Route[] = [
  {
    method: 'GET',
    path: 'beneficiaries',
    answer: ({ customer }: SignedInCall) => ({ beneficiaries: beneficiaries[customer.contract] }),
  },
  {
    method: 'GET',
    path: 'beneficiaries/:id',
    answer({ customer, params }: SignedInCall) {
      // The comparison is strict and on text, so `1` is found and `01` is not. A private customer
      // who asks for 6, a corporate entry, is refused just as for an unknown id.
      const beneficiary = beneficiaries[customer.contract].find(({ id }) => id === params.id)
      if (!beneficiary) throw invalidField('beneficiaryId')
      return beneficiary
    },
  },
]
