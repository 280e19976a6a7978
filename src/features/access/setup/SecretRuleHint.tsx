import { useIntl } from 'react-intl'
import type { SecretRule } from '@/api/records/configuration'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'

type Props = { secret: 'password' | 'confirmationkey'; rule: SecretRule }

/** Says under a field what the bank asks of a new password or confirmation key. */
export function SecretRuleHint({ secret, rule: { type, length } }: Props) {
  const intl = useIntl()
  return (
    <Text type="caption" color="dark-light-solid" numberOfLines={0} style={styles.hint}>
      {intl.formatMessage(
        { id: 'settings.authentication.input.message' },
        { type: secret, minLength: length.min, maxLength: length.max, keyboardType: type.replaceAll('-', '_') },
      )}
    </Text>
  )
}

const styles = StyleSheet.create({ hint: { marginTop: spacings.xs } })
