import type { IntlShape } from 'react-intl'
import { alerts } from '@/platform/alerts'

/** Asks before a saved user is removed from the device. */
export const DeleteConfirmation = (intl: IntlShape, userId: string, onConfirm: (userId: string) => void) =>
  alerts.show({
    title: intl.formatMessage({ id: 'profileSelection.deleteProfileTitle' }),
    message: intl.formatMessage({ id: 'profileSelection.deleteProfileMessage' }),
    buttons: [
      { text: intl.formatMessage({ id: 'app.alert.cancel' }), style: 'cancel' },
      { text: intl.formatMessage({ id: 'app.alert.confirm' }), style: 'destructive', onPress: () => onConfirm(userId) },
    ],
  })
