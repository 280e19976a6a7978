import { themes } from '@/theme/themes'
import { lazy } from '@/utils/lazy'
import type { Drawing } from '../drawing'

/** By suffix: the sets that no screen names. Each loads when one of its pictograms is first drawn. */
export const laterSets: Record<string, () => Promise<Record<string, Drawing>>> = {
  tavo: async () => (await import('./tavoIcons')).tavoIcons,
  lumi: async () => (await import('./lumiIcons')).lumiIcons,
  pilo: async () => (await import('./piloIcons')).piloIcons,
  ondra: async () => (await import('./ondraIcons')).ondraIcons,
  salvek: async () => (await import('./salvekIcons')).salvekIcons,
  triona: async () => (await import('./trionaIcons')).trionaIcons,
}

const Nothing = () => null

// A set draws what its editions' menus name, but for these.
const undrawn = /^(mobile-payment-ondra|scheduled-transfers-.*)$/

const names = new Set(Object.values(themes).flatMap(({ optionIcons }) => Object.values(optionIcons)))

export const laterDrawings = [...names].flatMap((name): [string, Drawing][] => {
  const load = laterSets[name.slice(name.lastIndexOf('-') + 1)]
  if (!load || undrawn.test(name)) return []
  return [[name, lazy(async () => ({ default: (await load())[name] ?? Nothing }), { Failed: Nothing })]]
})
