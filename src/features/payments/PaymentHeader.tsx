import { inject } from '@/theme/inject'
import GradientHeader, { type GradientHeaderProps } from '@/ui/screen/GradientHeader'

type Props = Omit<GradientHeaderProps, 'onPressBack'> & { onPress?: () => void }

/** Above the first screen of a payment. */
const DPaymentHeader = ({ onPress, ...header }: Props) => <GradientHeader {...header} onPressBack={onPress} />
DPaymentHeader.displayName = 'PaymentHeader'

export default inject(DPaymentHeader)
