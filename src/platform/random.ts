import { getRandomValues, randomUUID } from 'expo-crypto'

/** Randomness that is good enough for keys. */
export type Random = { bytes(count: number): Uint8Array; uuid(): string }

export const random: Random = { bytes: count => getRandomValues(new Uint8Array(count)), uuid: randomUUID }
