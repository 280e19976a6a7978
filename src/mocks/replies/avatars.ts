import { jpegHead } from './files'

export const small = jpegHead
export const medium = jpegHead
export const large = jpegHead
