import type { BankConfig, InputInfo } from '@/api/records/configuration'

const startup = {
  inputTypes: { password: 'alpha', confirmationKey: 'alpha', coordinatesCard: 'alpha', pin: 'alpha', otp: 'alpha' },
  coreVersions: [
    { name: 'QA', id: '1102', release: '3.0' },
    { name: 'DEV', id: '9994', release: '3.0' },
  ],
  currency: 'EUR',
  pin: true,
  fingerprint: true,
  defaultLanguage: 'PT',
  recoveryContacts: {
    contacts: [
      {
        id: 3,
        title: 'Contacto de acesso',
        description: 'Contacto de acesso',
        order: 1,
        state: true,
        contacts: [{ id: 4, contact: '+351 210000000', type: 1 }],
      },
    ],
    types: [
      { id: 1, type: 'phone', description: 'Phone Number' },
      { id: 2, type: 'email', description: 'Email Address' },
      { id: 3, type: 'others', description: 'Other Type' },
    ],
  },
} as const satisfies BankConfig

const sensitive = {
  password: { type: 'alpha-numeric', length: { min: 6, max: 10 } },
  confirmationKey: { type: 'numeric', length: { min: 6, max: 10 } },
  coordinatesCard: { type: 'numeric', layout: { rows: 8, columns: 7, cellSize: 3 } },
  otp: { length: 10, expiration: 120, type: 'numeric', maxTries: 4 },
} satisfies InputInfo

export const bankFixtures = { startup, sensitive }
