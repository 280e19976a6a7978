import type { BalancePoint } from '@/api/records/accounts'

/** The chart's points for a range: the oldest day stands at the left, in whichever order they came. The vertical range includes 0 and 1. */
export function balancePoints(entries: readonly BalancePoint[]) {
  // A day without an amount is not one on which the account was empty.
  const known = entries.filter(entry => Number.isFinite(Number.parseFloat(String(entry?.amount))))
  known.sort((one, other) => Number(one.date > other.date) - Number(one.date < other.date))
  const data = known.map(({ date, amount }, x) => ({ x, y: Number(amount), date }))
  const amounts = data.map(({ y }) => y)
  const domain = { x: [0, data.length - 1], y: [Math.min(0, ...amounts), Math.max(1, ...amounts)] } as const
  return { data, domain }
}
