import type { BeneficiariesReply, SavedBeneficiary } from '@/api/records/beneficiaries'

const beneficiary = (
  label: string,
  name: string,
  format: string,
  reference: string,
  phone: string,
): SavedBeneficiary => ({ id: `${reference}-${label}`, name, format, reference, email: `${label}@example.com`, phone })

export const getBeneficiariesDetails = beneficiary('rui', 'Rui Matos', '00001', '04112233440001', '910000011')

export const getBeneficiaries = {
  beneficiaries: [
    getBeneficiariesDetails,
    beneficiary('ines', 'Inês Carvalho', '00002', '099905001122334400133', '910000012'),
    beneficiary('tiago', 'Tiago Nunes', '00003', 'PT50099800015566778800188', '910000013'),
    {
      ...beneficiary('marta', 'Marta Lopes', '00001', '04112233440002', '910000014'),
      bank: 'Quelmo',
      branch: '0500',
      accountType: 'current',
      secondaryName: 'Senhoria',
    },
  ],
} as const satisfies BeneficiariesReply
