import type { FormikValues } from 'formik'
import { createContext, use, useEffect, useState } from 'react'
import { ScopeContext, type Tree } from '@/navigation/contexts'
import { sameStyle } from '@/theme/styleValues'

/** What an order is about. Its items are compared by identity, as the dependencies of a hook are. */
export type Operation = readonly unknown[]

type Draft = { operation: Operation; basedOn: unknown; initialValues: FormikValues; values: FormikValues }

/** One walk through a wizard, with its drafts by route name. Only mounted steps hold it, so it ends with the first. */
type Walk = { operation: Operation; drafts: Map<string, Draft> }

/** The mounted steps, by route key. */
const steps = new WeakMap<Tree, Map<string, Walk>>()

/** Around first steps that are tabs of one route: the walk of that route, from which the later steps open. */
export const WalkOfTabs = createContext<Walk | undefined>(undefined)

const sameOperation = (a: Operation, b: Operation) =>
  a.length === b.length && a.every((item, index) => Object.is(item, b[index]))

/**
 * What a step starts from, and how it keeps what is typed. A step that is opened from another belongs to the same
 * wizard, and finds what it held when the customer went back, unless the wizard has begun another operation since. An
 * entry that now starts from another value is renewed.
 */
export function useDraft<Values extends FormikValues>(initialValues: Values, basedOn: unknown) {
  const scope = use(ScopeContext)
  const around = use(WalkOfTabs)

  const [{ walk, start, keep }] = useState(() => {
    const arrival = scope?.tree.comingFocus.arrival()
    const { routeName = '', fromKey = '' } = arrival && arrival.key === scope?.key ? arrival : {}
    const walk: Walk = (scope && steps.get(scope.tree)?.get(fromKey)) ?? { operation: [], drafts: new Map() }
    const { operation, drafts } = walk
    const draft = drafts.get(routeName)
    const isOurs = draft && sameOperation(draft.operation, operation) && sameStyle(draft.basedOn, basedOn)
    const kept = Object.entries(isOurs ? draft.values : {}).filter(([name]) =>
      sameStyle(draft?.initialValues[name], initialValues[name]),
    )
    const start: Values = { ...initialValues, ...Object.fromEntries(kept) }
    const keep = (values: FormikValues) => drafts.set(routeName, { operation, basedOn, initialValues, values })
    return { walk, start, keep }
  })

  useEffect(() => {
    if (!scope) return
    const mounted = steps.get(scope.tree) ?? new Map<string, Walk>()
    steps.set(scope.tree, mounted.set(scope.key, walk))
    return () => void mounted.delete(scope.key)
  }, [scope, walk])

  function begin(operation: Operation) {
    const own = around ?? walk
    own.operation = operation
  }

  return { start, keep, begin, walk }
}
