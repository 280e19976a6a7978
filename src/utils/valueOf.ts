/** The values of a table of constants, as a union. */
export type ValueOf<Table> = Table[keyof Table]
