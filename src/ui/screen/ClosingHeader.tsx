import { useNavigation } from '@/navigation/hooks'
import Icon from '@/ui/base/Icon'
import IconButton from '@/ui/buttons/IconButton'
import Header from './Header'

/** Of a page that a form opens to look something up, and that closes again. */
export default function ClosingHeader({ icon, title }: { icon: string; title: string }) {
  const { goBack } = useNavigation()
  return (
    <Header
      headerLeft={<Icon name={icon} size="sm" />}
      headerMiddle={<Header.Title>{title}</Header.Title>}
      headerRight={<IconButton testID="closeSearch" name="cross" size="xs" noBackground noGutter onPress={goBack} />}
    />
  )
}
