/** The routes that open the search, and get its pick as `filteredMarker`. */
export type SearchingRoute = 'Maps' | 'OpenAccountMap'
