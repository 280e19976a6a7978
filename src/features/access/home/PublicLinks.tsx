import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

/** What anybody may look up without logging in. */
export function PublicLinks({ selectedDatabase }: { selectedDatabase: string | undefined }) {
  const { navigate } = useNavigation()

  return (
    <View style={styles.links}>
      <Link testID="contacts" icon="phone" labelId="app.contacts" onPress={() => navigate('Contacts')} />
      <Link testID="markers" icon="marker" labelId="app.branches" onPress={() => navigate('Maps')} />
      <Link testID="informations" icon="logo-morv" labelId="app.information" onPress={() => navigate('Informations')} />
      <FeatureToggle featureKey="publicExchangeRates">
        <Link
          testID="exchangeRates"
          icon="dollar-sign"
          labelId="exchange.public.title"
          onPress={() => navigate('ExchangeRate', { selectedDatabase })}
        />
      </FeatureToggle>
    </View>
  )
}

type LinkProps = { testID: string; icon: string; labelId: MessageId; onPress: () => void }

function Link({ testID, icon, labelId, onPress }: LinkProps) {
  const intl = useIntl()
  return (
    <Touchable.Opacity testID={testID} onPress={onPress} style={styles.link}>
      <Icon name={icon} size="md" />
      {/* Four share the narrowest phone, where the longest word must stay whole. */}
      <Text
        type="captionsmall"
        color="dark-light-solid"
        align="center"
        numberOfLines={2}
        maxGrowth={1.4}
        style={styles.label}
      >
        {intl.formatMessage({ id: labelId })}
      </Text>
    </Touchable.Opacity>
  )
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', paddingHorizontal: spacings.xs, paddingVertical: spacings.xs },
  link: { flex: 1, alignItems: 'center', minHeight: minimumTarget, paddingVertical: spacings.xs },
  label: { marginTop: spacings.xxs },
})
