import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/Button'
import Text from '@/ui/Text'

/** Invites who has no account at `bank` to open one. */
export function Disclaimer({ bank, onPress }: { bank: string; onPress: () => void }) {
  const intl = useIntl()
  return (
    <View style={styles.line}>
      <Text type="caption" color="dark-light" align="center" numberOfLines={2}>
        {intl.formatMessage({ id: 'auth.dontHaveAccount' }, { bank })}
      </Text>
      <Button type="link" testID="disclaimer" onPress={onPress}>
        <Text type="caption" color="primary">
          {intl.formatMessage({ id: 'app.openAccount' })}
        </Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacings.xxs,
    marginTop: spacings.sm,
  },
})
