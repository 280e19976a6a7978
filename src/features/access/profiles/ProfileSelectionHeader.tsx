import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import Title, { TitleMark } from '@/ui/base/Title'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  /** An edition may show its mark in place of the title. */
  icon?: string
  action: () => void
}

function DProfileSelectionHeader({ icon, action }: Themed<Props>) {
  const intl = useIntl()
  const title = intl.formatMessage({ id: 'profileSelection.title' })
  return (
    <Header
      headerLeft={
        icon ? (
          <TitleMark title={title}>
            <Icon name={icon} color="primary" />
          </TitleMark>
        ) : (
          <Title type="headline">{title}</Title>
        )
      }
      headerRight={<IconButton testID="back" name="cross" noGutter noBackground onPress={action} />}
    />
  )
}
DProfileSelectionHeader.displayName = 'ProfileSelectionHeader'

export default inject(DProfileSelectionHeader)
