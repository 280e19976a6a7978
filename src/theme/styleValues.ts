// Only plain records are taken apart: an animated value is an instance, and counts by its identity.
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

export function sameEntries(
  a: Record<string, unknown>,
  b: Record<string, unknown>,
  same: (a: unknown, b: unknown, name: string) => boolean,
) {
  const names = Object.keys(a)
  return names.length === Object.keys(b).length && names.every(name => name in b && same(a[name], b[name], name))
}

/** Compares by value, so that a style written in place counts as unchanged from one render to the next. */
export function sameStyle(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((item, i) => sameStyle(item, b[i]))
  return isRecord(a) && isRecord(b) && sameEntries(a, b, sameStyle)
}

/** Records merge name by name, lists are joined, anything else is replaced. */
export function mergeStyles(under: unknown, over: unknown): unknown {
  if (Array.isArray(under) && Array.isArray(over)) return [...under, ...over]
  if (!isRecord(under) || !isRecord(over)) return over
  const merged = Object.entries(over).map(([name, value]) => [name, mergeStyles(under[name], value)])
  return { ...under, ...Object.fromEntries(merged) }
}
