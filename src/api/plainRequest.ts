import { fillPath, type Operation, type PlainArgumentsOf, pathNames } from './operation'
import type { PlainRequest } from './requestAction'

/**
 * An operation as a plain description. The bank's log shows it whole, where a call of the REST client leaves an empty
 * record, and a list in `params` goes out as a repeated key.
 */
export function plainRequest<O extends Operation>(operation: O, ...args: PlainArgumentsOf<O>): PlainRequest<never>
export function plainRequest(operation: Operation, ...args: unknown[]) {
  // Without its id a path would lead to another operation. The request stage refuses one that is not filled.
  const given = args.map(argument => (argument === '' ? undefined : argument))
  const url = fillPath(operation, given).replace('/v1/', '')
  const content = args[pathNames(operation).length]
  return Object.assign({ url, method: operation.method }, content)
}
