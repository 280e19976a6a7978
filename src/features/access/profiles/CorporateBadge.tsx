import { useIntl } from 'react-intl'
import type { StyleProp, ViewStyle } from 'react-native'
import Badge from '@/ui/base/Badge'

export function CorporateBadge({ style }: { style: StyleProp<ViewStyle> }) {
  const intl = useIntl()
  return <Badge pill fill color="primary" label={intl.formatMessage({ id: 'app.contract.corporate' })} style={style} />
}
