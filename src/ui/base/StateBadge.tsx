import { useIntl } from 'react-intl'
import Badge from './Badge'

/** Marks an entry that is new, or still to come. */
export function StateBadge({ state }: { state?: string | null }) {
  const intl = useIntl()
  if (state !== 'new' && state !== 'soon') return null
  const label = intl.formatMessage({ id: `app.${state}` })
  return <Badge fill rounded pill color={state === 'new' ? 'primary' : 'dark'} label={label} />
}
