import { inject, type Themed } from '@/theme/inject'
import Text from '@/ui/base/Text'
import { maskAccount } from '@/utils/formatters'

type Props = { name?: string; number: string; contrast?: boolean }

/** For a slide's `renderTitle`, where the name replaces the amount. */
function AccountListItemName({ name, number, contrast, theme }: Themed<Props>) {
  return (
    <Text type="bodybold" color={contrast ? 'dark' : theme.inkOnGradient} align="center" numberOfLines={2}>
      {`${name ?? ''} ${maskAccount(number)}`}
    </Text>
  )
}
AccountListItemName.displayName = 'AccountListItemName'

export default inject(AccountListItemName)
