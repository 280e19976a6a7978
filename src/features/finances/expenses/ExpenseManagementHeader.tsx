import { inject } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import Header from '@/ui/screen/Header'

function ExpenseManagementHeader({ title, contrast }: { title: string; contrast?: boolean }) {
  return (
    <LinearGradient>
      <Header>
        <Header.Title color={contrast ? 'dark' : 'white'}>{title}</Header.Title>
      </Header>
    </LinearGradient>
  )
}
ExpenseManagementHeader.displayName = 'ExpenseManagementHeader'

export default inject(ExpenseManagementHeader)
