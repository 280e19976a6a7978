import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { CardType } from '@/api/records/cards'
import { openLink } from '@/features/documents/openLink'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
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
  const dispatch = useAppDispatch()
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
        {infoUrl ? (
          <Touchable.Opacity
            role="link"
            testID="knowMore"
            onPress={() => dispatch(openLink(infoUrl))}
            style={styles.link}
          >
            <Text type="caption" color="primary">
              {intl.formatMessage({ id: 'cards.requestCard.knowMore' })}
            </Text>
          </Touchable.Opacity>
        ) : null}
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
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: minimumTarget, marginVertical: -spacings.xs },
  band: { flexGrow: 1, rowGap: spacings.sm, padding: spacings.sm, paddingBottom: spacings.lg },
  item: { rowGap: spacings.xs },
  card: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, padding: spacings.xs },
  picture: { width: 110, height: 68 },
  params: { flex: 1, rowGap: spacings.xxs },
})
