import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { Permissions } from '@/api/Permissions'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Header from '@/ui/screen/Header'
import { ProductParams, ProductPicture } from './ProductParts'

const credit = { firstStep: 'RequestCardcreditStepOne', permission: Permissions.RequestCreditCard } as const
const debit = { firstStep: 'RequestCarddebitStepOne', permission: Permissions.RequestDebitCard } as const

/** A prepaid card is requested as a debit card is. */
const requests = { credit, debit, prePaid: debit }

export default function DCardsProductsDetails() {
  const intl = useIntl()
  const { navigate, goBack } = useNavigation()
  const {
    type,
    id: component,
    product,
    maxLimit,
    minLimit,
    description,
    image,
    params,
  } = useParams<'RequestCardProductsDetails'>().item
  const { firstStep, permission } = requests[type]
  usePreload(firstStep)

  return (
    <>
      <Header headerLeft={<Header.Back onPress={goBack} />}>
        <Header.Title>{description}</Header.Title>
      </Header>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <ProductPicture uri={image} style={styles.picture} />
        <ProductParams params={params} type="callout" style={styles.params} />
      </ScrollView>
      <PermissionGate.Toggle permissions={[permission]}>
        <Button
          type="outline"
          testID="requestCardSubscription"
          onPress={() =>
            navigate(firstStep, { type, component, product, cardName: description || component, maxLimit, minLimit })
          }
          style={styles.button}
        >
          {intl.formatMessage({ id: 'cards.requestCard' })}
        </Button>
      </PermissionGate.Toggle>
    </>
  )
}

const styles = StyleSheet.create({
  page: { rowGap: spacings.md, paddingHorizontal: spacings.md, paddingVertical: spacings.xs },
  picture: { aspectRatio: 1.57 },
  params: { rowGap: spacings.sm },
  button: { marginHorizontal: spacings.md, marginVertical: spacings.sm },
})
