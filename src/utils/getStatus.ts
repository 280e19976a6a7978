import { type Status, status } from './constants'

/** The bank signals an outcome by the presence of a key; of two, the first counts. As in any reply, `null` is absent. */
export const getStatus = (result: object): Status =>
  Object.entries(result)
    .filter(([, value]) => value !== null)
    .map(([key]) => key)
    .find(key => key === status.PENDING || key === status.ERROR) ?? status.SUCCESS
