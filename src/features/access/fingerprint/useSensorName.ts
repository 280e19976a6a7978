import { useIntl } from 'react-intl'
import { Platform } from 'react-native'
import { useAppSelector } from '@/reducers/hooks'

/** What the customer's phone calls its sensor, for the texts that have a `biometrics` value. */
export function useSensorName() {
  const intl = useIntl()
  const sensor = useAppSelector(state => state.system.biometrics)
  return Platform.OS === 'ios' && sensor?.available ? sensor.type : intl.formatMessage({ id: 'app.biometrics.android' })
}
