import { inject, type Themed } from '@/theme/inject'
import Badge from '@/ui/base/Badge'
import type { ColorName } from '@/ui/base/namedColor'

type Props = { accountNumber: string; backgroundColor?: ColorName }

const textProps = { type: 'captionsmall', color: 'white' } as const

function AccountBadge({ accountNumber, backgroundColor }: Themed<Props>) {
  return <Badge fill rounded label={accountNumber} color={backgroundColor} textProps={textProps} />
}
AccountBadge.displayName = 'AccountBadge'

export default inject(AccountBadge)
