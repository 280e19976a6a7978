import { useIntl } from 'react-intl'
import { View } from 'react-native'
import Icon from '@/ui/base/Icon'

/** Marks blocked cheques, also for a screen reader. */
export default function Lock() {
  const intl = useIntl()
  return (
    <View accessible role="img" aria-label={intl.formatMessage({ id: 'checks.query.blocked' })}>
      <Icon name="lock" size="xxs" color="dark-light" />
    </View>
  )
}
