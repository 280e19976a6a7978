/** What follows the edit of a reducer in development. Kept apart from the reducers, which then run anew. */
export const onReducerEdit = new Set<() => void>()
