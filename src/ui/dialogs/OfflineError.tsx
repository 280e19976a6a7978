import { useIntl } from 'react-intl'
import { exitApp } from '@/platform/exitApp'
import Alert from './Alert'

/** Stays until the connection is back; the only other way on is out, where the phone has one. */
export function DOfflineError({ isInternetReachable = true }: { isInternetReachable?: boolean }) {
  const intl = useIntl()
  return (
    <Alert
      isVisible={!isInternetReachable}
      title={intl.formatMessage({ id: 'offline.alert.title' })}
      description={intl.formatMessage({ id: 'offline.alert.description' })}
      acceptLabel={intl.formatMessage({ id: 'app.exit' })}
      onAccept={exitApp}
    />
  )
}

export default DOfflineError
