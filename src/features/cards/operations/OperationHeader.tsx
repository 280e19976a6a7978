/*
 * Draws a header with a translated title and a button that goes back one screen. It holds no state
 * and takes no step count, unlike the progress header of numbered steps.
 */
import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

/** Of a screen that is no numbered step. */
export default function OperationHeader({ titleId }: { titleId: MessageId }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<IconButton testID="back" name="chevron-left" size="sm" noGutter noBackground onPress={goBack} />}
    >
      <Header.Title>{intl.formatMessage({ id: titleId })}</Header.Title>
    </Header>
  )
}
