import { type Status, status } from './constants'

/** The bank signals an outcome by the presence of a key; of two, the first counts. */
export const getStatus = (result: object): Status =>
  Object.keys(result).find(key => key === status.PENDING || key === status.ERROR) ?? status.SUCCESS
