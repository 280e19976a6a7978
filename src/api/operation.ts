import type { Language } from './records/configuration'
import type { ReportType } from './records/reports'
import type { Method } from './requestAction'

/**
 * Every parameter that the back-end knows, with its type. Each is a tuple of one, because only the label of a tuple
 * member survives as an argument's name, which is what an editor shows while a call is typed.
 */
type KnownParameters = {
  account: [account: string]
  accountGroup: [accountGroup: string]
  accountNumber: [accountNumber: string]
  amount: [amount: number | string]
  baseCurrency: [baseCurrency: string]
  beneficiaryId: [beneficiaryId: string]
  cardNumber: [cardNumber: string]
  cardType: [cardType: string]
  category: [category: string]
  /** This and `limit` come from the configuration, which may lack them: an operation that requires one then fails. */
  channel: [channel: string | undefined]
  client: [client: number | string]
  contactType: [contactType: string]
  coreVersion: [coreVersion: string]
  currentAccount: [currentAccount: string]
  customerNumber: [customerNumber: string]
  date: [date: string]
  days: [days: number | string]
  description: [description: string]
  destination: [destination: string]
  deviceId: [deviceId: string]
  enabled: [enabled: boolean]
  enabledFlagsOnly: [enabledFlagsOnly: boolean]
  endDate: [endDate: string]
  entity: [entity: number | string]
  favouriteOnly: [favouriteOnly: boolean]
  filter: [filter: string]
  finalDate: [finalDate: string]
  group: [group: string]
  groups: [groups: readonly string[]]
  hash: [hash: string]
  height: [height: number]
  id: [id: number | string]
  imageType: [imageType: string]
  includeClearedAccounts: [includeClearedAccounts: boolean]
  includeClosedAccounts: [includeClosedAccounts: boolean]
  includeImage: [includeImage: boolean]
  initialDate: [initialDate: string]
  isUrgent: [isUrgent: boolean]
  language: [language: Language]
  limit: [limit: number | undefined]
  maxAmount: [maxAmount: number]
  menuType: [menuType: string]
  meterNumber: [meterNumber: string]
  minAmount: [minAmount: number]
  movementId: [movementId: string]
  offset: [offset: string]
  operationId: [operationId: string]
  order: [order: string]
  paymentType: [paymentType: string]
  product: [product: number | string]
  productComponent: [productComponent: string]
  productId: [productId: number | string]
  reportId: [reportId: string]
  reportType: [reportType: ReportType]
  requestId: [requestId: string]
  returnAllOptions: [returnAllOptions: boolean]
  savingId: [savingId: number | string]
  service: [service: string]
  smartCard: [smartCard: string]
  startDate: [startDate: string]
  system: [system: string]
  time: [time: number]
  transactionType: [transactionType: 'credit' | 'debit']
  transferId: [transferId: string]
  type: [type: string]
  types: [types: readonly string[]]
  username: [username: string]
  width: [width: number]
}

type Name = keyof KnownParameters

/** A `date` may be given as a `Date` and then goes out as its UTC day; a `list` is joined with commas. */
type Rule = 'date' | 'list'

export type QueryParameter = { name: Name; required: boolean; rule?: Rule }

/** Marks an operation that sends JSON. `content` is never set: it carries the type of the body. */
type Json<Body> = { content?: Body }

export type Operation = {
  method: Method
  /** Every `{placeholder}` is a required argument. */
  path: `/v1/${string}`
  /** Only where the arguments don't come in the order of the placeholders. */
  pathArguments?: readonly Name[]
  /** In the order of the query string. */
  query?: readonly QueryParameter[]
  body?: Json<unknown>
  /** What the back-end declares, 'bearer' when left out. The request stage sends the session's token either way. */
  security?: 'none'
}

export type Operations = Record<string, Operation>

// Without `NoInfer`, a parameter that names no rule would get the type of any rule from the table that it stands in.
type Parameter<N, Required, R> = { name: N; required: Required; rule?: NoInfer<R> }

export const required = <N extends Name, R extends Rule = never>(name: N, rule?: R): Parameter<N, true, R> => ({
  name,
  required: true,
  rule,
})

export const optional = <N extends Name, R extends Rule = never>(name: N, rule?: R): Parameter<N, false, R> => ({
  name,
  required: false,
  rule,
})

export const json = <Body = unknown>(): Json<Body> => ({})

type Placeholders<Path> = Path extends `${string}{${infer First}}${infer Rest}` ? [First, ...Placeholders<Rest>] : []

type PathArguments<Names> = Names extends readonly [infer First extends Name, ...infer Rest]
  ? [...KnownParameters[First], ...PathArguments<Rest>]
  : []

type PathArgumentsOf<O extends Operation> = PathArguments<
  O extends { pathArguments: infer Names } ? Names : Placeholders<O['path']>
>

type OrDate<Argument> = { [Index in keyof Argument]: Argument[Index] | Date }

type QueryArgument<P extends QueryParameter> = 'date' extends P['rule']
  ? OrDate<KnownParameters[P['name']]>
  : KnownParameters[P['name']]

type QueryArguments<Query, Required> = Query extends readonly [infer First extends QueryParameter, ...infer Rest]
  ? [...(First['required'] extends Required ? QueryArgument<First> : []), ...QueryArguments<Rest, Required>]
  : []

/** The path's parameters, the required ones of the query, its optional ones, the body. */
export type ArgumentsOf<O extends Operation> = [
  ...PathArgumentsOf<O>,
  ...QueryArguments<O['query'], true>,
  ...Partial<QueryArguments<O['query'], false>>,
  ...(O extends { body: Json<infer Body> } ? [body?: Body] : []),
]

/** Where the operation is any, so is the parameter. */
type NamesIn<O> = O extends { query: readonly { name: infer N }[] } ? N : Operation extends O ? Name : never

/** The path's parameters, and what a plain request sends beside them. */
export type PlainArgumentsOf<O extends Operation> = [
  ...PathArgumentsOf<O>,
  content?: {
    params?: { [N in Name]?: N extends NamesIn<O> ? KnownParameters[N][0] : never }
    data?: O extends { body: Json<infer Body> } ? Body : never
  },
]

const placeholder = /\{(\w+)\}/g

/** Those of the arguments that fill the path, which come first. */
export const pathNames = ({ path, pathArguments }: Operation) =>
  pathArguments ?? Array.from(path.matchAll(placeholder), ([, name = '']) => name)

/** What is missing keeps its placeholder. */
export function fillPath(operation: Operation, args: readonly unknown[]) {
  const names: readonly string[] = pathNames(operation)
  return operation.path.replace(placeholder, (unfilled, name) => {
    const value = args[names.indexOf(name)]
    return value === undefined || value === null ? unfilled : encodeURIComponent(String(value))
  })
}
