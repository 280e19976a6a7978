import { useIntl } from 'react-intl'
import Badge from '@/ui/base/Badge'
import type { MenuEntry } from './types'

/** Marks an entry that is new, or still to come. */
export function StateBadge({ state }: Pick<MenuEntry, 'state'>) {
  const intl = useIntl()
  if (state !== 'new' && state !== 'soon') return null
  const label = intl.formatMessage({ id: `app.${state}` })
  return <Badge fill rounded pill color={state === 'new' ? 'primary' : 'dark'} label={label} />
}
