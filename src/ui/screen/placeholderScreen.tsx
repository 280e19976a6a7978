import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import IconButton from '@/ui/buttons/IconButton'
import EmptyState from './EmptyState'
import Header from './Header'
import Scene from './Scene'

function PlaceholderScreen({ titleId }: { titleId: MessageId }) {
  const intl = useIntl()
  const { goBack } = useNavigation()

  return (
    <>
      <Header
        headerLeft={<IconButton testID="back" name="chevron-left" size="sm" noGutter noBackground onPress={goBack} />}
      >
        <Header.Title>{intl.formatMessage({ id: titleId })}</Header.Title>
      </Header>
      <EmptyState titleId="app.soon" messageId="app.soon.message" />
    </>
  )
}

/** Stands in for a screen that is not built yet: its title, a word that it is still to come, and a way back. */
export const placeholderScreen = (titleId: MessageId) => Scene(() => <PlaceholderScreen titleId={titleId} />)
