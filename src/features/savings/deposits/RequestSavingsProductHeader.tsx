import { inject } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = { title: string; onPressBack?: () => void; contrast?: boolean }

function RequestSavingsProductHeader({ title, onPressBack, contrast }: Props) {
  const color = contrast ? 'dark' : 'white'
  const back = onPressBack && (
    <IconButton testID="back" name="chevron-left" color={color} size="sm" noGutter noBackground onPress={onPressBack} />
  )
  return (
    <LinearGradient>
      <Header headerLeft={back}>
        <Header.Title color={color}>{title}</Header.Title>
      </Header>
    </LinearGradient>
  )
}
RequestSavingsProductHeader.displayName = 'RequestSavingsProductHeader'

export default inject(RequestSavingsProductHeader)
