import type { CountriesReply } from '@/api/records/configuration'

export const getCountries = {
  countries: [
    { country: 'Portugal', code: '351' },
    { country: 'Angola', code: '244' },
  ],
} satisfies CountriesReply
