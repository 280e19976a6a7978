/** Ends a submission that failed. The request chain has already presented the bank's refusals; a bug must be seen. */
export function reportUnexpected(failure: unknown) {
  if (failure instanceof Error) console.error(failure)
}
