import type { Random } from './random'

const bytes = (count: number) => crypto.getRandomValues(new Uint8Array(count))
const digit = (mask: number, fixed: number) => (((bytes(1)[0] ?? 0) & mask) | fixed).toString(16)

export const random: Random = {
  bytes,
  // Not crypto.randomUUID, which a page served over plain HTTP lacks.
  uuid: () =>
    'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, kind => (kind === 'x' ? digit(15, 0) : digit(3, 8))),
}
