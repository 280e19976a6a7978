import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MapMarker } from '@/api/records/branches'
import { callNumber, sendEmail } from '@/features/documents/openLink'
import type { MessageId } from '@/i18n/messages'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import { outOfReach } from '@/ui/base/outOfReach'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import Carousel from '@/ui/lists/Carousel'
import ListGroup from '@/ui/lists/ListGroup'
import { LocationItem } from './LocationItem'

type Props = {
  item: MapMarker
  /** The pages under the name are on show. */
  arrowFlip: boolean
  onItemPress(): void
  onArrowPress(): void
  setLocationHeaderHeight(height: number): void
}

export function DLocationDetails({ item, arrowFlip, onItemPress, onArrowPress, setLocationHeaderHeight }: Props) {
  const intl = useIntl()
  const { id, name, manager, description, address, contacts } = item
  const pages = [
    <DLocationDetailsPrimary key="contacts" {...contacts} />,
    <>
      <LocationDetailRow labelId="location.manager" value={manager} />
      <LocationDetailRow labelId="location.description" value={description} />
      <LocationDetailRow labelId="location.fax" value={contacts?.fax} />
    </>,
    <>
      <LocationDetailRow labelId="location.country" value={address?.country} />
      <LocationDetailRow labelId="location.city" value={address?.city} />
    </>,
  ]

  return (
    <Card type="shadow">
      <View onLayout={event => setLocationHeaderHeight(event.nativeEvent.layout.height)} style={styles.header}>
        <Touchable.Opacity testID="selectedLocation" onPress={onItemPress} style={styles.fill}>
          <LocationItem name={name} address={address?.street} />
        </Touchable.Opacity>
        <IconButton
          noBackground
          noGutter
          testID="locations"
          name={arrowFlip ? 'chevron-down' : 'chevron-up'}
          color="dark-light"
          aria-label={intl.formatMessage({ id: 'app.moreInformation' })}
          aria-expanded={arrowFlip}
          onPress={onArrowPress}
        />
      </View>
      <View {...outOfReach(!arrowFlip)}>
        <Carousel key={id} showPagination data={pages} renderItem={({ item: page }) => page} itemStyle={styles.page} />
      </View>
    </Card>
  )
}
DLocationDetails.displayName = 'Location.Details'

function DLocationDetailsPrimary(contacts: NonNullable<MapMarker['contacts']>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const number = contacts.primaryNumber || contacts.secondaryNumber
  const email = contacts.primaryEmail || contacts.secondaryEmail

  return (
    <>
      <View style={styles.buttons}>
        <Button
          type="light"
          testID="callNumber"
          disabled={!number}
          onPress={() => number && dispatch(callNumber(number))}
          style={styles.button}
        >
          {intl.formatMessage({ id: 'contact.call' })}
        </Button>
        <Button
          type="light"
          testID="sendEmail"
          disabled={!email}
          onPress={() => email && dispatch(sendEmail(email))}
          style={styles.button}
        >
          {intl.formatMessage({ id: 'contact.email' })}
        </Button>
      </View>
      <LocationDetailRow labelId="location.businessHours" value={contacts.businessHours} />
    </>
  )
}
DLocationDetailsPrimary.displayName = 'Location.Details.Primary'

function LocationDetailRow({ labelId, value }: { labelId: MessageId; value?: string }) {
  return (
    <ListGroup.Item row label={useIntl().formatMessage({ id: labelId })} color="dark-light-solid">
      <Text type="caption" align="right" numberOfLines={0}>
        {value || '-'}
      </Text>
    </ListGroup.Item>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm, padding: spacings.sm },
  fill: { flex: 1 },
  page: { rowGap: spacings.sm, paddingHorizontal: spacings.sm },
  buttons: { flexDirection: 'row', columnGap: spacings.xs },
  button: { flex: 1, paddingHorizontal: spacings.xs },
})
