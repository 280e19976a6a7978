/**
 * Reports a required argument that is null or undefined, keeping its name in `field`.
 */
export class RequiredError extends Error {
  override readonly name = 'RequiredError'
  readonly field: string

  constructor(field: string, operationId: string) {
    super(`Required parameter ${field} was null or undefined when calling ${operationId}.`)
    this.field = field
  }
}
