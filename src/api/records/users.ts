import type { AccountType, CurrentAccount } from './accounts'

/** An account type that the user may list. Some back-ends name it under `typeInput`. */
export type AccountInputType = {
  type?: AccountType
  typeInput?: AccountType
  includeClosedAccounts?: boolean
  includeClearedAccounts?: boolean
}

/** Only the permission "getAccounts" has an `input`. */
export type UserPermission = { operationId: string; input?: AccountInputType[] }

export type PermissionsReply = { permissions: UserPermission[] }

export type WelcomeReply = { name: string; lastLogin: string; photo?: string; accounts?: CurrentAccount[] }

type ContactDetails = {
  email: string
  /** The calling code, padded with blanks to three characters, a blank and the number. */
  phone: string
  phoneForSms: string
  observations: string
  receivesEmail: boolean
  receivesSMS: boolean
  address1: string
  address2: string
  zipCode: string
  zipCodeCity: string
}

type PersonDetails = {
  name: string
  birthDate: string
  nationality: string
  placeOfBirth: string
  civilStatus: string
  identification: {
    document: string
    number: number | string
    issueLocation: string
    issueDate: string
    expirationDate: string
  }
  fiscalIdentification: { document: string; number: number | string }
}

type CompanyDetails = {
  constitutionDate: string
  registrationNumber: string
  conservatory: string
  publicationDate: string
  officialPublicationNumber: string
  headquartersOrDomicile: string
  residenceCode: string
  residenceCodeDescription: string
  sectorCode: string
  sectorCodeDescription: string
  countryCode: string
  countryCodeDescription: string
  companyType: string
  companyTypeDescription: string
  bondWithOtherCompanies: string
  bondWithOtherCompaniesDescription: string
  firstEconomicActivity: string
  firstEconomicActivityDescription: string
  secondEconomicActivity: string
  secondEconomicActivityDescription: string
  shareCapitalValue: number
  shareCapitalCurrency: string
  shareCapitalPeriod: string
  billingVolumeValue: number
  billingVolumeCurrency: string
  billingVolumeYear: string
}

/** One record for private and corporate customers; the back-end leaves out what it doesn't know. */
export type ProfileDetails = Partial<ContactDetails & PersonDetails & CompanyDetails>

/** Holds the one field that changes. */
export type UpdateUserDetailsBody = Pick<
  ProfileDetails,
  'email' | 'phone' | 'observations' | 'receivesEmail' | 'receivesSMS'
>

/** `photo` is a data URI. */
export type UserPhotoBody = { photo: string }

export type SetPinBody = { pin: string }

export type EditPinBody = { oldPin: string; newPin: string }

export type ChangePasswordBody = { oldPassword: string; newPassword: string }

export type ChangeConfirmationKeyBody = { oldConfirmationKey: string; newConfirmationKey: string }

export type PreLoginBalanceBody = { showPreLoginBalance: boolean }
