import type { FormikValues } from 'formik'
import { use, useEffect, useState } from 'react'
import { ScopeContext, type Tree } from '@/navigation/contexts'
import { sameStyle } from '@/theme/styleValues'

type Draft = { basedOn: unknown; initialValues: FormikValues; values: FormikValues }

/** Of one walk through a wizard, by route name. Only its mounted steps hold it, so it ends with the first of them. */
type Drafts = Map<string, Draft>

/** The mounted steps, by route key. */
const steps = new WeakMap<Tree, Map<string, Drafts>>()

/**
 * What a step starts from, and how it keeps what is typed. A step that is opened from another belongs to the same
 * wizard, and finds what it held when the customer went back. An entry that now starts from another value does not.
 */
export function useDraft<Values extends FormikValues>(initialValues: Values, basedOn: unknown) {
  const scope = use(ScopeContext)

  const [{ drafts, start, keep }] = useState(() => {
    const arrival = scope?.tree.comingFocus.arrival()
    const { routeName = '', fromKey = '' } = arrival && arrival.key === scope?.key ? arrival : {}
    const drafts: Drafts = (scope && steps.get(scope.tree)?.get(fromKey)) ?? new Map()
    const draft = drafts.get(routeName)
    const kept = Object.entries(draft && sameStyle(draft.basedOn, basedOn) ? draft.values : {}).filter(([name]) =>
      sameStyle(draft?.initialValues[name], initialValues[name]),
    )
    const start: Values = { ...initialValues, ...Object.fromEntries(kept) }
    return { drafts, start, keep: (values: FormikValues) => drafts.set(routeName, { basedOn, initialValues, values }) }
  })

  useEffect(() => {
    if (!scope) return
    const mounted = steps.get(scope.tree) ?? new Map<string, Drafts>()
    steps.set(scope.tree, mounted.set(scope.key, drafts))
    return () => void mounted.delete(scope.key)
  }, [scope, drafts])

  return { start, keep }
}
