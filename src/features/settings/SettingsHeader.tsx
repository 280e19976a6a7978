import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  titleId: MessageId
  /** Set by the edition, not by screens. */
  icon?: string
}

export function DSettingsHeader({ titleId, icon }: Themed<Props>) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<IconButton testID="back" name="chevron-left" noGutter noBackground onPress={goBack} />}
      headerMiddle={<Header.Title>{intl.formatMessage({ id: titleId })}</Header.Title>}
      headerRight={icon ? <Icon name={icon} size="md" color="primary" /> : null}
    />
  )
}
DSettingsHeader.displayName = 'SettingsHeader'

export default inject(DSettingsHeader)
