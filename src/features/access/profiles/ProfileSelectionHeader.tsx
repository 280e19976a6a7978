import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  /** An edition may show its mark in place of the title. */
  icon?: string
  action: () => void
}

function DProfileSelectionHeader({ icon, action }: Themed<Props>) {
  const intl = useIntl()
  const title = (
    <Text role="heading" type="headline">
      {intl.formatMessage({ id: 'profileSelection.title' })}
    </Text>
  )
  return (
    <Header
      headerLeft={icon ? <Icon name={icon} color="primary" /> : title}
      headerRight={<IconButton testID="back" name="cross" noGutter noBackground onPress={action} />}
    />
  )
}
DProfileSelectionHeader.displayName = 'ProfileSelectionHeader'

export default inject(DProfileSelectionHeader)
