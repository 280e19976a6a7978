import { StyleSheet } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  currency?: string
  /** For a light background. */
  contrast?: boolean
}

/** Floats over the top of its parent. */
function ChecksQueryHeader({ title, currency, contrast }: Themed<Props>) {
  return (
    <Header
      style={styles.header}
      headerMiddle={<Header.Title color={contrast ? 'dark' : 'white'}>{title}</Header.Title>}
      headerRight={
        <CurrencyBadge label={currency} type={contrast ? 'outline' : 'fill'} textProps={{ type: 'caption' }} />
      }
    />
  )
}
ChecksQueryHeader.displayName = 'ChecksQueryHeader'

const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 200 } })

export default inject(ChecksQueryHeader)
