import { useNavigation } from '@/navigation/hooks'
import Icon from '@/ui/base/Icon'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

/** Above the pages on which the bank presents itself. */
export function BankHeader() {
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<IconButton testID="back" name="chevron-left" noGutter noBackground onPress={goBack} />}
      headerRight={<Icon name="logo-morv" size="md" color="primary" />}
    />
  )
}
