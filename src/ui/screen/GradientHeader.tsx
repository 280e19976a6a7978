import type { ReactNode } from 'react'
import LinearGradient from '@/ui/base/LinearGradient'
import Header from './Header'

export type GradientHeaderProps = {
  title: string
  /** With it there is a back button. */
  onPressBack?: () => void
  backgroundComponent?: ReactNode
  /** Set by an edition whose gradient is light. */
  contrast?: boolean
}

/** A title on the edition's gradient. A feature wraps it under the name by which the editions know its header. */
export default function GradientHeader({ title, onPressBack, backgroundComponent, contrast }: GradientHeaderProps) {
  const color = contrast ? 'dark' : 'white'
  return (
    <LinearGradient backgroundComponent={backgroundComponent}>
      <Header headerLeft={onPressBack && <Header.Back color={color} onPress={onPressBack} />}>
        <Header.Title color={color}>{title}</Header.Title>
      </Header>
    </LinearGradient>
  )
}
