import { useIntl } from 'react-intl'
import { useAppDispatch } from '@/reducers/hooks'
import Alert from '@/ui/dialogs/Alert'
import { logout } from './logout'

export function LogoutAlert({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  function accept() {
    onClose()
    dispatch(logout())
  }

  return (
    <Alert
      hasCancel
      isVisible={isVisible}
      title={intl.formatMessage({ id: 'app.alert.logout' })}
      onAccept={accept}
      onDismiss={onClose}
    />
  )
}
