import { useIntl } from 'react-intl'
import AccountHeader from '@/features/accounts/carousel/AccountHeader'
import { inject, type Themed } from '@/theme/inject'

function SavingsHeader({ currency, contrast }: Themed<{ currency: string; contrast?: boolean }>) {
  const name = useIntl().formatMessage({ id: 'savings.title' })
  return <AccountHeader account={{ name, currency }} hasLeft={false} contrast={contrast} />
}
SavingsHeader.displayName = 'SavingsHeader'

export default inject(SavingsHeader)
