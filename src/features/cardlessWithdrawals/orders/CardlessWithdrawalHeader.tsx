import { StyleSheet } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  /** For a light background. */
  contrast?: boolean
}

/** Floats over the top of its parent. */
function CardlessWithdrawalHeader({ title, contrast, theme }: Themed<Props>) {
  return (
    <Header style={styles.header}>
      <Header.Title color={contrast ? 'dark' : theme.inkOnGradient}>{title}</Header.Title>
    </Header>
  )
}
CardlessWithdrawalHeader.displayName = 'CardlessWithdrawalHeader'

const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 200 } })

export default inject(CardlessWithdrawalHeader)
