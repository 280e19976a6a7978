import { useNavigation } from '@/navigation/hooks'
import Icon from '@/ui/base/Icon'
import Header from '@/ui/screen/Header'

/** Above the pages on which the bank presents itself. */
export function BankHeader() {
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<Header.Back onPress={goBack} />}
      headerRight={<Icon name="logo-morv" size="md" color="primary" />}
    />
  )
}
