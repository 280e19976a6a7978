/** A development endpoint, for a runner that is told no other place. The request stage always tells one. */
export const BASE_PATH = 'http://localhost:8080/vorq-proxy/jaxrs'

/** What stands between the values of a list. */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' }

export class RequiredError extends Error {
  override readonly name = 'RequiredError'
  readonly field: string

  constructor(field: string, operationId: string) {
    super(`Required parameter ${field} was null or undefined when calling ${operationId}.`)
    this.field = field
  }
}
