import { inject, type Themed } from '@/theme/inject'
import LinearGradient from '@/ui/base/LinearGradient'
import ClosingHeader from '@/ui/screen/ClosingHeader'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  /** For a screen that the menu leads to. Without it the header is that of a page which closes. */
  gradient?: boolean
  /** For an edition's theme to set: a dark title on the gradient. */
  contrast?: boolean
}

function DFrequentOperationsHeader({ title, gradient, contrast, theme }: Themed<Props>) {
  return gradient ? (
    <LinearGradient>
      <Header headerMiddle={<Header.Title color={contrast ? 'dark' : theme.inkOnGradient}>{title}</Header.Title>} />
    </LinearGradient>
  ) : (
    <ClosingHeader icon="bookmark" title={title} />
  )
}
DFrequentOperationsHeader.displayName = 'FrequentOperationsHeader'

export default inject(DFrequentOperationsHeader)
