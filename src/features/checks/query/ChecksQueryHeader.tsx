import { inject, type Themed } from '@/theme/inject'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Header from '@/ui/screen/Header'
import { floating } from '@/ui/screen/headerHeight'

type Props = {
  title: string
  currency?: string
  /** For a light background. */
  contrast?: boolean
}

/** Floats over the top of its parent. */
function ChecksQueryHeader({ title, currency, theme, contrast = theme.inkOnGradient === 'dark' }: Themed<Props>) {
  return (
    <Header
      style={floating}
      headerMiddle={<Header.Title color={contrast ? 'dark' : 'white'}>{title}</Header.Title>}
      headerRight={
        <CurrencyBadge label={currency} type={contrast ? 'outline' : 'fill'} textProps={{ type: 'caption' }} />
      }
    />
  )
}
ChecksQueryHeader.displayName = 'ChecksQueryHeader'

export default inject(ChecksQueryHeader)
