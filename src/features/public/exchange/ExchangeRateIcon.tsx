import { Image, View } from 'react-native'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import type { TextType } from '@/ui/base/Text'
import { getFlag } from './selectors'

type Props = { currency: string; type: 'outline' | 'fill'; textType: TextType }

/** A currency's code beside its flag. */
function DExchangeRateIcon({ currency, type, textType, style }: Themed<Props, typeof styles>) {
  const flag = useAppSelector(state => getFlag(state, currency))
  return (
    <View style={style.row}>
      <CurrencyBadge label={currency} type={type} textProps={{ type: textType }} />
      {flag ? <Image aria-hidden source={{ uri: flag }} style={style.flag} /> : <View style={style.flag} />}
    </View>
  )
}
DExchangeRateIcon.displayName = 'ExchangeRateIcon.Icon'

const styles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
    flag: { width: 32, aspectRatio: 4 / 3, borderRadius: spacings.xxxs },
  })

export default inject(DExchangeRateIcon, styles)
