import type { IntlShape } from 'react-intl'
import { alerts } from '@/platform/alerts'

export const confirmProfileRemoval = (intl: IntlShape, onConfirm: () => void) =>
  alerts.show({
    title: intl.formatMessage({ id: 'profileSelection.deleteProfileTitle' }),
    message: intl.formatMessage({ id: 'profileSelection.deleteProfileMessage' }),
    buttons: [
      { text: intl.formatMessage({ id: 'app.alert.cancel' }), style: 'cancel' },
      { text: intl.formatMessage({ id: 'app.alert.confirm' }), style: 'destructive', onPress: onConfirm },
    ],
  })
