import type { IntlShape } from 'react-intl'
import { string } from 'yup'
import type { MessageId } from '@/i18n/messages'
import { validationMessages } from '@/utils/validationMessages'
import { numeric } from '@/utils/validators'
import type { PersonalData } from '../types'

export const IdentificationType = { IDENTITY_CARD: '001', PASSPORT: '002', CITIZEN_CARD: '003' } as const
const CardType = { IDENTITY_CARD: 'identityCard', CITIZEN_CARD: 'citizenCard', PASSPORT: 'passport' } as const

export const getIdentificationTypes = (intl: IntlShape) =>
  (['IDENTITY_CARD', 'CITIZEN_CARD', 'PASSPORT'] as const).map(kind => ({
    label: intl.formatMessage({ id: `openAccount.idDocuments.${CardType[kind]}` }),
    value: IdentificationType[kind],
  }))

/** The label and the rules of each field. Of several rules that fail, the first is told. */
export function getOpenAccountFields(intl: IntlShape) {
  const messages = validationMessages(intl)
  const upTo = (max: number) => string().max(max, messages.max({ values: { max } }))
  const field = (id: MessageId, rule = string()) => ({
    label: intl.formatMessage({ id }),
    rule: rule.matches(/\S/, messages.required()).required(messages.required()),
  })

  return {
    name: field('openAccount.name', upTo(40)),
    identificationType: field('openAccount.idDocument'),
    identificationNumber: field('openAccount.identificationNumber', upTo(15)),
    fiscalIdentification: field('openAccount.fiscalIdentification', upTo(15).matches(numeric, messages.number())),
    phoneCountryCode: field('openAccount.phoneCountryCode', upTo(3).matches(numeric, messages.number())),
    phone: field('openAccount.phone', string().matches(numeric, messages.number())),
    email: field('openAccount.email', upTo(80).email(messages.email())),
  } satisfies Record<keyof PersonalData, unknown>
}
