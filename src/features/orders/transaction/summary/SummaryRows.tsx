import Banner from '@/ui/base/Banner'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'

/** `false` leaves a row out: `isOwnAccount && { label, value }`. */
export type SummaryRow = { label: string; value?: string | null } | false

export default function SummaryRows({ rows }: { rows: readonly SummaryRow[] }) {
  const shown = rows.filter(row => row !== false)
  if (shown.length === 0) return null

  return (
    <Banner transparent>
      {shown.map(({ label, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two charges may have one name
        <FormGroup key={index} label={label} last={index === shown.length - 1}>
          <Text type="callout" numberOfLines={0}>
            {value || '-'}
          </Text>
        </FormGroup>
      ))}
    </Banner>
  )
}
