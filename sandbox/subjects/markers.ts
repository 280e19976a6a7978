/*
 * Answers with what the map of branches and ATMs needs: the markers, the kinds of marker with
 * their icons, and the cities. One table of places feeds the markers and the cities, and also
 * decides which branch numbers isBranch accepts. Whether a place has a manager settles its kind,
 * and through that its texts, its type and its contacts.
 */
import { readFile } from 'node:fs/promises'
import type { MapMarker, MarkersReply } from '../../src/api/records/branches.ts'
import { requireText } from '../Refusal.ts'
import type { Call, Route, Text } from '../route.ts'

/**
 * Each key is also the name of a picture file, so a new kind needs a PNG of that name. The id is
 * what ties a marker's markerType to its entry in the reply's types.
 */
const kinds = {
  branch: {
    id: '2',
    name: { PT: 'Agência', EN: 'Branch' },
    description: { PT: 'Atendimento a particulares e empresas', EN: 'For private and business customers' },
    hours: { PT: 'Dias úteis, 08h30 às 15h00', EN: 'Weekdays, 8:30 to 15:00' },
  },
  atm: {
    id: '121',
    name: { PT: 'Caixa automático', EN: 'ATM' },
    description: { PT: 'Levantamentos, depósitos e pagamentos', EN: 'Withdrawals, deposits and payments' },
    hours: { PT: 'Todos os dias, 24 horas', EN: 'Every day, 24 hours' },
  },
} satisfies Record<string, { id: string } & Record<'name' | 'description' | 'hours', Text>>

/**
 * The places are read by position, so a change of order here must be followed in isBranch, in
 * toMarker and in the list of cities.
 */
type Place = [id: number, name: string, street: string, city: string, lat: number, lng: number, manager?: string]

export const headOffice: Place = [10, 'Sede', 'Avenida da Liberdade, 110', 'Lisboa', 38.7197, -9.1449, 'Helena Matos']

/** One without a manager is an ATM. It has no name either: no account can be held there. */
export const places: Place[] = [
  headOffice,
  [12, 'Agência do Chiado', 'Rua Garrett, 42', 'Lisboa', 38.7108, -9.1411, 'Paulo Reis'],
  [41, 'Agência do Saldanha', 'Avenida da República, 8', 'Lisboa', 38.7348, -9.1449, 'Inês Carvalho'],
  [21, 'Agência dos Aliados', 'Avenida dos Aliados, 54', 'Porto', 41.1479, -8.6111, 'Rui Teixeira'],
  [73, 'Agência da Boavista', 'Avenida da Boavista, 604', 'Porto', 41.1584, -8.6331, 'Marta Lopes'],
  [31, 'Agência de Coimbra', 'Rua Ferreira Borges, 77', 'Coimbra', 40.2085, -8.4291, 'Tiago Nunes'],
  [51, 'Agência de Faro', 'Rua de Santo António, 23', 'Faro', 37.0162, -7.9326, 'Sofia Brito'],
  [101, '', 'Praça dos Restauradores, 13', 'Lisboa', 38.7158, -9.1416],
  [102, '', 'Rua da Escola Politécnica, 4', 'Lisboa', 38.7168, -9.1489],
  [103, '', 'Praça Marquês de Pombal, 3', 'Lisboa', 38.7248, -9.1491],
  [121, '', 'Praça de Almeida Garrett, 27', 'Porto', 41.1456, -8.6109],
]

/** Whether an account can be held there. */
export const isBranch = (wanted: string) => places.some(([id, , , , , , manager]) => manager && String(id) === wanted)

function toMarker([id, name, street, city, lat, lng, manager]: Place, { language }: Call): MapMarker {
  const kind = manager ? kinds.branch : kinds.atm
  // The number is completed by the id: 10 gives +351 210 000 010, which relies on branch ids
  // having two digits. For an ATM this is undefined, and spreading it below adds no contact
  // fields.
  const reachable = manager && { primaryNumber: `+351 210 000 0${id}`, primaryEmail: `agencia${id}@example.com` }
  // With an empty name the kind goes before the street, so place 101 reads "ATM, Praça dos
  // Restauradores, 13" in English.
  return {
    id,
    name,
    manager,
    description: kind.description[language],
    location: { lat, lng },
    zoom: 14,
    markerType: kind.id,
    address: { country: 'Portugal', city, street: name ? street : `${kind.name[language]}, ${street}` },
    contacts: { ...reachable, businessHours: kind.hours[language] },
    isDefaultMapPosition: false,
    isPrimaryContact: id === headOffice[0],
  }
}

/**
 * A starting view of the map rather than a place: it has no address, and its type is not among
 * those the reply lists.
 */
const defaultPosition: MapMarker = {
  id: 1,
  markerType: '1',
  location: { lat: 39.6, lng: -8 },
  zoom: 6,
  isDefaultMapPosition: true,
  isPrimaryContact: false,
}

export const markerRoutes: Route[] = [
  {
    method: 'GET',
    path: 'app/configuration/markers',
    open: true,
    async answer(call: Call): Promise<MarkersReply> {
      // Both must be present, although the texts are chosen by call.language.
      for (const name of ['language', 'channel']) requireText(call.query, name)
      // The reads start together here and are awaited below, where Promise.all keeps the order of
      // the kinds and fails the whole reply if one picture can't be read.
      const types = Object.entries(kinds).map(async ([picture, { id, name }]) => {
        const icon = await readFile(new URL(`../pictures/${picture}.png`, import.meta.url), 'base64')
        return { id, name: name[call.language], icon: `data:image/png;base64,${icon}` }
      })
      // The set drops repeated cities before sorting, which leaves Coimbra, Faro, Lisboa and
      // Porto.
      return {
        markers: {
          list: [defaultPosition, ...places.map(place => toMarker(place, call))],
          types: await Promise.all(types),
          cities: [...new Set(places.map(([, , , city]) => city))].sort(),
        },
      }
    },
  },
]
