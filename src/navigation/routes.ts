import type { Params } from './types'

declare global {
  /**
   * Every route by its name, with the parameters that its screen reads, or `undefined` for none. The file of each
   * navigator merges its own routes in.
   */
  interface Routes {}
}

export type RouteName = keyof Routes

declare const preset: unique symbol
declare const fromChain: unique symbol

/** Parameters that the navigator's table sets. A navigation may leave them out. */
export type Preset<P> = P & { [preset]: P }

/** Parameters that the middleware chain adds. A `RouteDescriptor` may leave them out, `navigate` may not. */
export type FromChain<P> = P & { [fromChain]: P }

type Marked<Name extends RouteName, Mark extends symbol> = Routes[Name] extends Record<Mark, infer P> ? keyof P : never

type NoParams = { [name: string]: never }

type Unmarked<P> = P extends object ? { [Key in keyof P as Exclude<Key, symbol>]: P[Key] } : never

/** What the screen of a route reads; of several routes, what any one of them has. */
export type ParamsOf<Name extends RouteName> = Name extends unknown
  ? Routes[Name] extends undefined
    ? Record<never, never>
    : Unmarked<Routes[Name]>
  : never

type Optional<P, Keys> = P extends unknown ? Omit<P, Keys & keyof P> & Partial<Pick<P, Keys & keyof P>> : never

type Given<Name extends RouteName, LeftOut> = Routes[Name] extends undefined
  ? NoParams
  : Optional<ParamsOf<Name>, LeftOut>

type WithParams<P> = Record<never, never> extends P ? { params?: P } : { params: P }

/** A route's name with the parameters that it asks for. */
export type RouteDescriptor<Name extends RouteName = RouteName> = Name extends unknown
  ? { routeName: Name } & WithParams<Given<Name, Marked<Name, typeof preset> | Marked<Name, typeof fromChain>>>
  : never

/** A `RouteDescriptor` on its way through the store, checked where it was written. */
export type Destination = { routeName: RouteName; params?: Params }

/** When the name is one of several, the parameters must suit them all. */
type GivenToAll<Name extends RouteName> = (
  Name extends unknown
    ? (params: Given<Name, Marked<Name, typeof preset>>) => void
    : never
) extends (params: infer P extends Params) => void
  ? P
  : never

type ParamsArgument<Name extends RouteName> =
  Record<never, never> extends GivenToAll<Name> ? [params?: GivenToAll<Name>] : [params: GivenToAll<Name>]

/** `Name` may be any text, so that the compiler blames a misspelt name and not the parameters after it. */
export type Navigate<Result> = <Name extends string>(
  routeName: Name extends RouteName ? Name : string extends Name ? never : RouteName,
  ...params: NoInfer<[Name] extends [RouteName] ? ParamsArgument<Name> : [params?: Params]>
) => Result

/** The `params` of a route's entry in its navigator's table. */
export type Presets<Name extends RouteName> = Routes[Name] extends { [preset]: infer P }
  ? { params: P & Partial<ParamsOf<Name>> }
  : { params?: Routes[Name] extends undefined ? NoParams : Partial<ParamsOf<Name>> }
