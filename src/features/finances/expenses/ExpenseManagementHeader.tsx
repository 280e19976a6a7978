import type { ReactNode } from 'react'
import { inject } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  // The rest is for an edition's theme to set.
  backgroundComponent?: ReactNode
  contrast?: boolean
}

function ExpenseManagementHeader({ title, backgroundComponent, contrast }: Props) {
  return (
    <LinearGradient backgroundComponent={backgroundComponent}>
      <Header>
        <Header.Title color={contrast ? 'dark' : 'white'}>{title}</Header.Title>
      </Header>
    </LinearGradient>
  )
}
ExpenseManagementHeader.displayName = 'ExpenseManagementHeader'

export default inject(ExpenseManagementHeader)
