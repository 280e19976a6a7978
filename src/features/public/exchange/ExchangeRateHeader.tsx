import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { getActiveRoute } from '@/navigation/getCurrentRoute'
import { useNavigation, useNavigationState } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Title from '@/ui/base/Title'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import Header from '@/ui/screen/Header'
import ExchangeRateIcon from './ExchangeRateIcon'

type Props = { isPublic: boolean; contrast?: boolean }

/** The title and the base currency, which opens and closes its own choice. */
function ExchangeRateHeader({ isPublic, theme, contrast = theme.inkOnGradient === 'dark' }: Themed<Props>) {
  const intl = useIntl()
  const { navigate, outer } = useNavigation()
  const { routeName } = getActiveRoute(useNavigationState())
  const currency = useAppSelector(state => state.exchange.selected)
  const onLight = isPublic || contrast
  const collapsed = routeName !== 'ExchangeRateSelect'
  const base = <ExchangeRateIcon currency={currency} type={onLight ? 'outline' : 'fill'} textType="caption" />

  const title = (
    <View style={styles.row}>
      {isPublic && <Header.Back onPress={() => outer?.goBack()} />}
      <Title type="headline" color={onLight ? 'dark' : 'white'} maxGrowth={1.1}>
        {intl.formatMessage({ id: isPublic ? 'exchange.public.title' : 'exchange.title' })}
      </Title>
    </View>
  )
  const dropDown = (
    <Touchable.Opacity
      testID="baseCurrency"
      aria-label={intl.formatMessage({ id: 'exchange.baseCurrency' }, { currency })}
      aria-expanded={!collapsed}
      onPress={() => navigate(collapsed ? 'ExchangeRateSelect' : 'ExchangeRateContainer')}
      style={styles.row}
    >
      <Icon name={collapsed ? 'chevron-down' : 'chevron-up'} size="xs" color={onLight ? 'dark' : 'white-disabled'} />
      {base}
    </Touchable.Opacity>
  )

  return <Header headerLeft={title} headerRight={routeName === 'ExchangeRateSearch' ? base : dropDown} />
}
ExchangeRateHeader.displayName = 'ExchangeRateHeader'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xxs, minHeight: minimumTarget },
})

export default inject(ExchangeRateHeader)
