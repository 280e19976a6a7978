import { inject, type Themed } from '@/theme/inject'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Header from '@/ui/screen/Header'

type Props = { title: string; currency?: string; contrast?: boolean }

function IntegratedPositionHeader({
  title,
  currency,
  theme,
  contrast = theme.inkOnGradient === 'dark',
}: Themed<Props>) {
  const color = contrast ? 'dark' : 'white'
  const badge = currency ? <CurrencyBadge label={currency} type={contrast ? 'outline' : 'fill'} color={color} /> : null
  return (
    <Header headerRight={badge}>
      <Header.Title color={color}>{title}</Header.Title>
    </Header>
  )
}
IntegratedPositionHeader.displayName = 'IntegratedPositionHeader'

export default inject(IntegratedPositionHeader)
