import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { TermDepositProduct } from '@/api/records/termDeposits'
import WebLink from '@/features/documents/WebLink'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import SimpleList from '@/ui/lists/SimpleList'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { denormalize } from '@/utils/normalize'
import { getTermAccount } from './actions'
import RequestSavingsProductHeader from './RequestSavingsProductHeader'

const unavailable = {
  titleId: 'requestSavings.products.header.title',
  messageId: 'empty.requestSavings',
  icon: 'request-savings-account-morv',
} as const

export default function DRequestSavingsProduct() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const load = useLoad(() => dispatch(getTermAccount()))
  const { entities, result } = useAppSelector(state => state.requestSavings)
  const products = denormalize({ entities: entities.product, result })
  usePreload('RequestSavingComponent')

  return (
    <Preloader load={load} empty={products.length === 0 && <EmptyState {...unavailable} />} unavailable={unavailable}>
      <RequestSavingsProductHeader title={intl.formatMessage({ id: unavailable.titleId })} />
      <SimpleList
        data={products}
        alwaysBounceVertical={false}
        contentContainerStyle={styles.list}
        renderItem={product => <Product key={product.id} {...product} />}
      />
    </Preloader>
  )
}

function Product({ id, name, description, infoUrl }: TermDepositProduct) {
  const intl = useIntl()
  const { navigate } = useNavigation()

  return (
    <View style={styles.product}>
      <Text role="heading" type="headline" numberOfLines={0}>
        {name}
      </Text>
      <Text color="dark-light-solid" numberOfLines={0}>
        {description}
      </Text>
      <WebLink
        url={infoUrl}
        testID="moreinformation"
        label={intl.formatMessage({ id: 'requestSavings.products.knowMore' })}
        about={name}
      />
      <Button
        type="outline"
        testID="product"
        about={name}
        onPress={() => navigate('RequestSavingComponent', { productTitle: name, productId: id })}
        style={styles.button}
      >
        {intl.formatMessage({ id: 'requestSavings.products' })}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { rowGap: spacings.lg, padding: spacings.md },
  product: { rowGap: spacings.xs },
  button: { marginTop: spacings.xs },
})
