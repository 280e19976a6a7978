/*
 * Holds the wording for what a customer can look up about the bank: branch details, the map with
 * its search, contacts and exchange rates. It is a plain table of ids with a Portuguese and an
 * English text each, merged into the catalogue by `messages.ts`. The id prefixes keep the subjects
 * apart, so equal words such as "City" may appear under more than one id.
 */
import type { Translations } from '../translations'

/**
 * `map.error.refused` starts in lower case and speaks of "it", so it makes sense only after a text
 * that names the location, as `map.error.message` does. `map.empty` says that there are no
 * branches, `map.noSelection` asks for a search, and `map.noPosition` is for a place without a
 * mark, so they can't stand in for one another. `exchange.title` and `exchange.public.title` read
 * the same in English but differ in Portuguese, which is why merging them would change a text.
 * `{currency}` is the one placeholder here: with EUR the line reads "Base currency: EUR".
 */
export const bankInformation = {
  'location.businessHours': { PT: 'Horário', EN: 'Open hours' },
  'location.city': { PT: 'Cidade', EN: 'City' },
  'location.country': { PT: 'País', EN: 'Country' },
  'location.description': { PT: 'Descrição', EN: 'Description' },
  'location.fax': { PT: 'Fax', EN: 'Fax' },
  'location.manager': { PT: 'Gerente', EN: 'Manager' },
  'location.otherContact': { PT: 'Outro contacto', EN: 'Other contact' },
  'location.phone': { PT: 'Telefone', EN: 'Phone' },
  'location.primaryEmail': { PT: 'Email principal', EN: 'Main email' },
  'location.primaryNumber': { PT: 'Telefone principal', EN: 'Main phone' },
  'location.secondaryEmail': { PT: 'Email alternativo', EN: 'Alternative email' },
  'location.secondaryNumber': { PT: 'Telefone alternativo', EN: 'Alternative phone' },
  'location.serviceNumber': { PT: 'Linha de apoio', EN: 'Support line' },

  'locations.other': { PT: 'Outras agências', EN: 'Other agencies' },

  'map.empty': { PT: 'Não existem agências para mostrar.', EN: 'There are no branches to show.' },
  'map.label': { PT: 'Mapa', EN: 'Map' },
  'map.noPosition': { PT: 'Este local não está assinalado no mapa.', EN: 'This place is not marked on the map.' },
  'map.noSelection': {
    PT: 'Pesquise uma agência para a ver no mapa.',
    EN: 'Search for a branch to see it on the map.',
  },
  'map.ownPosition': { PT: 'A minha localização', EN: 'My location' },
  'map.error.message': {
    PT: 'Infelizmente não foi possível obter a sua localização',
    EN: "Unfortunately we weren't able to gather your location",
  },
  'map.error.refused': {
    PT: 'a aplicação não tem acesso a ela. Pode permiti-lo nas definições do telemóvel.',
    EN: "the app has no access to it. You can allow it in the phone's settings.",
  },
  'map.error.title': { PT: 'Erro nos serviços de localização', EN: 'Location services error' },
  'map.search.filter.city': { PT: 'Cidade', EN: 'City' },
  'map.search.filter.province': { PT: 'Província', EN: 'Province' },

  'contact.call': { PT: 'Ligar', EN: 'Call' },
  'contact.email': { PT: 'Enviar email', EN: 'Send email' },
  'contact.empty': { PT: 'Não existem contactos', EN: 'There are no contacts' },

  'exchange.baseCurrency': { PT: 'Moeda base: {currency}', EN: 'Base currency: {currency}' },
  'exchange.buy': { PT: 'Compra', EN: 'Buy' },
  'exchange.empty': { PT: 'Não existem taxas de câmbio', EN: 'There are no exchange rates' },
  'exchange.sell': { PT: 'Venda', EN: 'Sell' },
  'exchange.title': { PT: 'Consulta de Câmbios', EN: 'Exchange Rates' },
  'exchange.empty.backlink': { PT: 'Voltar ao início', EN: 'Back to the beginning' },
  'exchange.public.title': { PT: 'Câmbios', EN: 'Exchange Rates' },
  'exchange.type.foreign': { PT: 'Divisas', EN: 'Foreign Currency' },
  'exchange.type.notes': { PT: 'Notas', EN: 'Bank Notes' },
} satisfies Translations
