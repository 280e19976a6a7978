import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'

/** Only a notice: the customer may still go to the login, which asks for the bank's configuration again. */
export function BankUnreachable({ onRetry }: { onRetry: () => void }) {
  const intl = useIntl()
  const message = intl.formatMessage({ id: 'home.bankUnreachable' })
  const ground = { backgroundColor: useTheme().color('dark'), paddingBottom: useSafeAreaInsets().bottom }

  return (
    <View style={ground}>
      <Line
        beside={
          <Button type="outline" contrast testID="retryStartup" onPress={onRetry}>
            {intl.formatMessage({ id: 'home.retry' })}
          </Button>
        }
        style={styles.notice}
      >
        <Announcement role="alert" says={message}>
          <Text type="footnote" color="white" numberOfLines={0}>
            {message}
          </Text>
        </Announcement>
      </Line>
    </View>
  )
}

const styles = StyleSheet.create({ notice: { padding: spacings.sm } })
