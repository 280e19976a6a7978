import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import Icon from '@/ui/base/Icon'
import { TitleMark } from '@/ui/base/Title'
import Header from '@/ui/screen/Header'

/** Above the pages on which the bank presents itself. */
export function BankHeader({ titleId = 'app.information' }: { titleId?: MessageId }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<Header.Back onPress={goBack} />}
      headerRight={
        <TitleMark title={intl.formatMessage({ id: titleId })}>
          <Icon name="logo-morv" size="md" color="primary" />
        </TitleMark>
      }
    />
  )
}
