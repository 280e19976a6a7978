import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

function OrderHeader({ titleId, testID }: { titleId: MessageId; testID: string }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<IconButton testID={testID} name="chevron-left" size="sm" noGutter noBackground onPress={goBack} />}
      headerMiddle={<Header.Title>{intl.formatMessage({ id: titleId })}</Header.Title>}
    />
  )
}

export function DChecksRequestHeader() {
  return <OrderHeader testID="requestChecks" titleId="checks.request.header" />
}

export function DChecksCancelHeader({ isLot }: { isLot: boolean }) {
  return <OrderHeader testID="checksCancelHeader" titleId={`checks.cancel.${isLot ? 'lot' : 'single'}.header`} />
}
