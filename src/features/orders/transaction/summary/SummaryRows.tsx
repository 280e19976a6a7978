import Banner from '@/ui/base/Banner'
import TextGroup from '@/ui/form/TextGroup'

/** `false` leaves a row out: `isOwnAccount && { label, value }`. */
export type SummaryRow = { label: string; value?: string | null } | false

export default function SummaryRows({ rows }: { rows: readonly SummaryRow[] }) {
  const shown = rows.filter(row => row !== false)
  if (shown.length === 0) return null

  return (
    <Banner transparent>
      {shown.map(({ label, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two charges may have one name
        <TextGroup key={index} label={label} value={value} last={index === shown.length - 1} />
      ))}
    </Banner>
  )
}
