import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { BrandScreen } from './BrandScreen'

/** Without a configuration nothing can be asked of the bank, so there is nothing else to offer. */
export function StartFailed({ onRetry }: { onRetry: () => void }) {
  const intl = useIntl()
  return (
    <BrandScreen>
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <View role="alert">
          <Text role="heading" type="title" color="white" align="center" numberOfLines={0}>
            {intl.formatMessage({ id: 'home.startFailed.title' })}
          </Text>
          <Text type="callout" color="white" align="center" numberOfLines={0} style={styles.message}>
            {intl.formatMessage({ id: 'home.startFailed.message' })}
          </Text>
        </View>
        <Button contrast testID="retryStartup" onPress={onRetry}>
          {intl.formatMessage({ id: 'home.retry' })}
        </Button>
      </ScrollView>
    </BrandScreen>
  )
}

const styles = StyleSheet.create({
  body: { width: '100%', maxWidth: 440, alignSelf: 'center', paddingHorizontal: spacings.lg },
  message: { marginTop: spacings.xs, marginBottom: spacings.lg },
})
