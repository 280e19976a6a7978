/** `offset` goes back unchanged to ask for the next page. The last page has none, null or an empty one. */
export type Page = { offset?: string | null }
