import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import Header from './Header'

/** A title and the way back, for a screen that is no numbered step. The test id is the button's. */
export default function BackHeader({ titleId, testID = 'back' }: { titleId: MessageId; testID?: string }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <Header headerLeft={<Header.Back testID={testID} onPress={goBack} />}>
      <Header.Title>{intl.formatMessage({ id: titleId })}</Header.Title>
    </Header>
  )
}
