export type SavedBeneficiary = {
  id: string
  name: string
  /** An account number, a NIB or an IBAN; `format` is the code of which. */
  reference: string
  format: string
  email: string
  phone: string
  bank?: string
  branch?: string
  accountType?: string
  secondaryName?: string
}

export type BeneficiariesReply = { beneficiaries: SavedBeneficiary[] }
