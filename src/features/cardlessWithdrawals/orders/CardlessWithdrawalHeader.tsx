import { inject, type Themed } from '@/theme/inject'
import Header from '@/ui/screen/Header'
import { floating } from '@/ui/screen/headerHeight'

type Props = {
  title: string
  /** For a light background. */
  contrast?: boolean
}

/** Floats over the top of its parent. */
function CardlessWithdrawalHeader({ title, contrast, theme }: Themed<Props>) {
  return (
    <Header style={floating}>
      <Header.Title color={contrast ? 'dark' : theme.inkOnGradient}>{title}</Header.Title>
    </Header>
  )
}
CardlessWithdrawalHeader.displayName = 'CardlessWithdrawalHeader'

export default inject(CardlessWithdrawalHeader)
