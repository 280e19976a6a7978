import { useIntl } from 'react-intl'
import { Platform } from 'react-native'
import { isStoreAddress, openStore } from '@/features/documents/openLink'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Alert from '@/ui/dialogs/Alert'
import { BrandScreen } from './BrandScreen'

/** The bank no longer serves this version: the only way on leads to the store. */
export function DUpdateScreen() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { playStoreLink, appStoreLink } = useAppSelector(state => state.system.config)
  const storeLink = Platform.OS === 'android' ? playStoreLink : appStoreLink
  const hasStore = isStoreAddress(storeLink)

  return (
    <BrandScreen>
      <Alert
        isVisible
        title={intl.formatMessage({ id: 'app.forceUpdate.title' })}
        description={intl.formatMessage({ id: hasStore ? 'app.forceUpdate.description' : 'error.store' })}
        acceptLabel={intl.formatMessage({ id: 'app.forceUpdate.label' })}
        onAccept={hasStore ? () => dispatch(openStore(storeLink)) : undefined}
      />
    </BrandScreen>
  )
}
