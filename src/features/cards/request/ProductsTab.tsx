import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { CardType } from '@/api/records/cards'
import WebLink from '@/features/documents/WebLink'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import { type CardProductEntry, entriesOf, getCatalogue } from './catalogue'
import { ProductParams, ProductPicture } from './ProductParts'

declare global {
  interface Routes {
    /** No tab has this name: it stands for each "Cards" + type that the catalogue holds. */
    RequestCardTab: { cards: { type: CardType } }
  }
}

export default function CardsRequestProducts() {
  const intl = useIntl()
  const theme = useTheme()
  const { type } = useParams<'RequestCardTab'>().cards
  const catalogue = useAppSelector(getCatalogue)
  const { title, description, infoUrl } = catalogue.result[type]

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: theme.color('white') }}
      contentContainerStyle={styles.page}
    >
      <View style={styles.introduction}>
        <Text role="heading" type="headline" color="dark-light-solid" numberOfLines={2}>
          {title}
        </Text>
        <Text type="callout" numberOfLines={0}>
          {description}
        </Text>
        <WebLink url={infoUrl} testID="knowMore" label={intl.formatMessage({ id: 'cards.requestCard.knowMore' })} />
      </View>
      <View style={[styles.band, { backgroundColor: theme.color('primary', 'lighter') }]}>
        {entriesOf(catalogue, type, intl).map(item => (
          <ProductItem key={`${item.id}-${item.product}`} item={item} />
        ))}
      </View>
    </ScrollView>
  )
}

function ProductItem({ item }: { item: CardProductEntry }) {
  const { navigate } = useNavigation()
  return (
    <View style={styles.item}>
      <Text type="caption" color="dark-light-solid">
        {item.description}
      </Text>
      <Card
        touch="opacity"
        testID={`product-${item.id}-${item.product}`}
        aria-label={item.description}
        onPress={() => navigate('RequestCardProductsDetails', { item })}
        style={styles.card}
      >
        <ProductPicture uri={item.image} style={styles.picture} />
        <ProductParams params={item.params.slice(0, 3)} type="caption" style={styles.params} />
      </Card>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  introduction: { rowGap: spacings.xs, padding: spacings.sm },
  band: { flexGrow: 1, rowGap: spacings.sm, padding: spacings.sm, paddingBottom: spacings.lg },
  item: { rowGap: spacings.xs },
  card: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, padding: spacings.xs },
  picture: { width: 110, aspectRatio: 1.57 },
  params: { flex: 1, rowGap: spacings.xxs },
})
