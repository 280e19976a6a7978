import { inject } from '@/theme/inject'
import GradientHeader, { type GradientHeaderProps } from '@/ui/screen/GradientHeader'

const ExpenseManagementHeader = (props: GradientHeaderProps) => <GradientHeader {...props} />
ExpenseManagementHeader.displayName = 'ExpenseManagementHeader'

export default inject(ExpenseManagementHeader)
