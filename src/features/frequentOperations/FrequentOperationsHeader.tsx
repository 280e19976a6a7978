import { useNavigation } from '@/navigation/hooks'
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import LinearGradient from '@/ui/base/LinearGradient'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  /** For a screen that the menu leads to. Without it the header is that of a page which closes. */
  gradient?: boolean
}

function DFrequentOperationsHeader({ title, gradient, theme }: Themed<Props>) {
  const { goBack } = useNavigation()
  return gradient ? (
    <LinearGradient>
      <Header headerMiddle={<Header.Title color={theme.inkOnGradient}>{title}</Header.Title>} />
    </LinearGradient>
  ) : (
    <Header
      headerLeft={<Icon name="bookmark" size="sm" />}
      headerMiddle={<Header.Title>{title}</Header.Title>}
      headerRight={<IconButton testID="closeSearch" name="cross" size="xs" noBackground noGutter onPress={goBack} />}
    />
  )
}
DFrequentOperationsHeader.displayName = 'FrequentOperationsHeader'

export default inject(DFrequentOperationsHeader)
