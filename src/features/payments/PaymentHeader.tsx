import HexagonPattern from '@/icons/HexagonPattern'
import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  /** Set by an edition whose gradient is light. */
  contrast?: boolean
}

/** Above the first screen of a payment. */
export function DPaymentHeader({ title, contrast }: Themed<Props>) {
  return (
    <LinearGradient backgroundComponent={<HexagonPattern type="header" />}>
      <Header headerMiddle={<Header.Title color={contrast ? 'dark' : 'white'}>{title}</Header.Title>} />
    </LinearGradient>
  )
}
DPaymentHeader.displayName = 'PaymentHeader'

export default inject(DPaymentHeader)
