/**
 * Reads what the bank sends. `null` means absent there, which is how the types have it: none gets past this, neither as
 * a member nor as an entry of a list, which closes its gaps.
 */
export const parseJson = (text: string): unknown =>
  JSON.parse(text, (_, value) =>
    Array.isArray(value) ? value.filter(entry => entry !== undefined) : (value ?? undefined),
  )
