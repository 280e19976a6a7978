import { inject } from '@/theme/inject'
import GradientHeader, { type GradientHeaderProps } from '@/ui/screen/GradientHeader'

const RequestSavingsProductHeader = (props: GradientHeaderProps) => <GradientHeader {...props} />
RequestSavingsProductHeader.displayName = 'RequestSavingsProductHeader'

export default inject(RequestSavingsProductHeader)
