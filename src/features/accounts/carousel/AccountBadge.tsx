import { inject, type Themed } from '@/theme/inject'
import Badge from '@/ui/base/Badge'
import type { ColorName } from '@/ui/base/namedColor'

type Props = { accountNumber: string; backgroundColor?: ColorName }

function AccountBadge({
  accountNumber,
  theme,
  backgroundColor = theme.inkOnGradient === 'dark' ? 'dark-light' : undefined,
}: Themed<Props>) {
  const textProps = { type: 'captionsmall', color: theme.inkOnGradient } as const
  return <Badge fill rounded label={accountNumber} color={backgroundColor} textProps={textProps} />
}
AccountBadge.displayName = 'AccountBadge'

export default inject(AccountBadge)
