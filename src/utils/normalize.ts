export type Normalized<Row> = { entities: Record<string, Row>; result: string[] }

/** A reply's list by id, and its ids in order. An absent list is empty; a row that comes twice keeps its first place. */
export function normalize<Row>(rows: readonly Row[] | null | undefined, idField: keyof Row): Normalized<Row> {
  const byId = new Map((rows ?? []).map(row => [String(row[idField]), row]))
  return { entities: Object.fromEntries(byId), result: [...byId.keys()] }
}

export const denormalize = <Row>({ entities, result }: Normalized<Row>) => result.flatMap(id => entities[id] ?? [])
