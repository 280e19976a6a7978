import type { ReactNode } from 'react'
import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  /** With it there is a back button. */
  onPress?: () => void
  backgroundComponent?: ReactNode
  /** Set by an edition whose gradient is light. */
  contrast?: boolean
}

/** Above the first screen of a payment. */
export function DPaymentHeader({ title, onPress, backgroundComponent, contrast }: Themed<Props>) {
  const color = contrast ? 'dark' : 'white'
  return (
    <LinearGradient backgroundComponent={backgroundComponent}>
      <Header
        headerLeft={
          onPress && (
            <IconButton
              testID="back"
              name="chevron-left"
              size="sm"
              color={color}
              noBackground
              noGutter
              onPress={onPress}
            />
          )
        }
        headerMiddle={<Header.Title color={color}>{title}</Header.Title>}
      />
    </LinearGradient>
  )
}
DPaymentHeader.displayName = 'PaymentHeader'

export default inject(DPaymentHeader)
