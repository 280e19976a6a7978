import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { Permissions } from '@/api/Permissions'
import type { TermDepositComponent } from '@/api/records/termDeposits'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Carousel from '@/ui/lists/Carousel'
import ListGroup from '@/ui/lists/ListGroup'
import EmptyState from '@/ui/screen/EmptyState'
import { factsOf } from './offer'
import RequestSavingsProductHeader from './RequestSavingsProductHeader'

export default function DRequestSavingsComponent() {
  const intl = useIntl()
  const { navigate, goBack } = useNavigation()
  const { productTitle, productId } = useParams<'RequestSavingComponent'>()
  const { components = [] } = useAppSelector(state => state.requestSavings.entities.product[productId]) ?? {}
  const [page, setPage] = useState(0)
  const shown = components[page] ?? components.at(-1)
  usePreload('RequestSavingStepZero')

  function subscribe({ imageID: _image, description: _description, ...component }: TermDepositComponent) {
    navigate('RequestSavingStepZero', { component, productId })
  }

  return (
    <>
      <RequestSavingsProductHeader title={productTitle} onPressBack={goBack} />
      {shown ? (
        <>
          <Carousel
            data={components}
            loop
            useFlexContainer
            showPagination
            onIndexChange={setPage}
            renderItem={({ item }) => <Offer component={item} />}
          />
          <PermissionGate.Toggle permissions={[Permissions.CreateTermAccount]}>
            <Button
              type="outline"
              testID="chooseSavingsComponent"
              onPress={() => subscribe(shown)}
              style={styles.button}
            >
              {intl.formatMessage({ id: 'requestSavings.component.subscribe' })}
            </Button>
          </PermissionGate.Toggle>
        </>
      ) : (
        <EmptyState titleId="requestSavings.products" messageId="empty.requestSavings" />
      )}
    </>
  )
}

function Offer({ component }: { component: TermDepositComponent }) {
  const intl = useIntl()
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
      <Text role="heading" type="headline" color="dark" numberOfLines={0}>
        {component.name}
      </Text>
      <ListGroup
        row
        noDivider
        items={factsOf(component, intl)}
        renderItem={({ label, value }) => (
          <ListGroup.Item row label={label} color="dark-light-solid">
            <Text type="callout" color="dark" align="right" numberOfLines={0}>
              {value}
            </Text>
          </ListGroup.Item>
        )}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { rowGap: spacings.sm, padding: spacings.md },
  button: { marginHorizontal: spacings.md, marginVertical: spacings.sm },
})
