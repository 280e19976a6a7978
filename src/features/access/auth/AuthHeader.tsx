import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import Title from '@/ui/base/Title'
import Header from '@/ui/screen/Header'

type Props = {
  /** The way back. Without it there is no button. */
  action?: () => void
  isNewUser?: boolean
  /** The bank's mark, set by the edition. */
  icon?: string
}

export function DAuthHeader({ action, isNewUser, icon }: Themed<Props>) {
  const intl = useIntl()

  return isNewUser ? (
    <Header
      headerLeft={<Title type="headline">{intl.formatMessage({ id: 'app.newUser' })}</Title>}
      headerRight={
        action && (
          <Header.Action testID="headerCancel" title={intl.formatMessage({ id: 'app.cancel' })} onPress={action} />
        )
      }
    />
  ) : (
    <Header
      headerLeft={action && <Header.Back testID="headerBack" onPress={action} />}
      headerRight={<Icon name={icon} size="md" color="primary" />}
    />
  )
}
DAuthHeader.displayName = 'AuthHeader'

export default inject(DAuthHeader)
