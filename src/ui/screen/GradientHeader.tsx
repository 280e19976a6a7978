import type { ReactNode } from 'react'
import { useTheme } from '@/theme/Provider'
import LinearGradient from '@/ui/base/LinearGradient'
import Header from './Header'

export type GradientHeaderProps = {
  title: string
  /** With it there is a back button. */
  onPressBack?: () => void
  backgroundComponent?: ReactNode
  /** A dark title, whatever the edition's gradient. */
  contrast?: boolean
}

/** A title on the edition's gradient. A feature wraps it under the name by which the editions know its header. */
export default function GradientHeader({ title, onPressBack, backgroundComponent, contrast }: GradientHeaderProps) {
  const { inkOnGradient } = useTheme()
  const color = contrast ? 'dark' : inkOnGradient
  return (
    <LinearGradient backgroundComponent={backgroundComponent}>
      <Header headerLeft={onPressBack && <Header.Back color={color} onPress={onPressBack} />}>
        <Header.Title color={color}>{title}</Header.Title>
      </Header>
    </LinearGradient>
  )
}
