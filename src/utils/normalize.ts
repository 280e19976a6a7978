export type Normalized<Row> = { entities: Record<string, Row>; result: string[] }

/**
 * A reply's list by id, and its ids in order. An absent list is empty; a row that comes twice keeps its first place. One
 * without its id could be neither chosen nor asked about, and is left out.
 */
export function normalize<Row>(
  rows: readonly Row[] | undefined,
  id: keyof Row | ((row: Row) => unknown),
): Normalized<Row> {
  const idOf = typeof id === 'function' ? id : (row: Row) => row[id]
  const byId = new Map((rows ?? []).map(row => [String(idOf(row) ?? ''), row]))
  byId.delete('')
  return { entities: Object.fromEntries(byId), result: [...byId.keys()] }
}

/**
 * The rows of a list that has come anew, each with those `members` that were loaded for it alone. Replies come in any
 * order, so a late list must not take away what has come for its rows.
 */
export function withLoaded<Row extends object>(
  rows: Record<string, Row>,
  held: Record<string, Row>,
  ...members: (keyof Row)[]
) {
  const loadedFor = (id: string) => Object.fromEntries(members.map(name => [name, held[id]?.[name]]))
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { ...loadedFor(id), ...row }]))
}

/**
 * For what every bank has, such as branches: a reply without the list is no answer. As a failure it takes nothing away
 * that is held, and can be asked for again.
 */
export function required<Row>(rows: readonly Row[] | undefined) {
  if (!rows) throw new TypeError('The reply lacks its list')
  return rows
}

/** For rows that are there to be read, such as movements: one without its id is still shown, and known by its content. */
export const idOrContent =
  <Row>(field: keyof Row) =>
  (row: Row) =>
    row[field] || JSON.stringify(row)

/** The rows that have each of the fields. */
export const having = <Row>(rows: readonly Row[] = [], ...fields: (keyof Row)[]) =>
  rows.filter(row => fields.every(field => row[field] !== undefined && row[field] !== ''))

/** A row of texts, and perhaps an `amount`, as its type says: a bank may write an account or a name of digits as a number. */
export function withTexts<Row extends object>(row: Row): Row {
  const numbers = Object.entries(row).filter(([name, value]) => typeof value === 'number' && name !== 'amount')
  return { ...row, ...Object.fromEntries(numbers.map(([name, value]) => [name, String(value)])) }
}

export const denormalize = <Row>({ entities, result }: Normalized<Row>) => result.flatMap(id => entities[id] ?? [])
