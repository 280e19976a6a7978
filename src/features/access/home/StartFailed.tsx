import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { BrandScreen } from './BrandScreen'

/** Without a configuration nothing can be asked of the bank, so there is nothing else to offer. */
export function StartFailed({ onRetry }: { onRetry: () => void }) {
  const intl = useIntl()
  const title = intl.formatMessage({ id: 'home.startFailed.title' })
  const message = intl.formatMessage({ id: 'home.startFailed.message' })
  return (
    <BrandScreen>
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Announcement role="alert" says={[title, message]}>
          <Text role="heading" type="title" color="white" align="center" numberOfLines={0}>
            {title}
          </Text>
          <Text type="callout" color="white" align="center" numberOfLines={0} style={styles.message}>
            {message}
          </Text>
        </Announcement>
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
