const normalize = (value: unknown) =>
  String(value)
    .toLowerCase()
    .replace(/[,\-.!"#$%&/()=*|]/g, '')

/** The records of which some field contains the search text, whatever its case and punctuation. */
export function filterList<Item extends object>(list: Item[], search?: string | number | null) {
  if (search == null || search === '') return list
  const wanted = normalize(search)
  const matches = (field: unknown) => field != null && field !== '' && normalize(field).includes(wanted)
  return list.filter(item => Object.values(item).some(matches))
}
