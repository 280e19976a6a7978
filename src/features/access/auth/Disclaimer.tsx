import { useIntl } from 'react-intl'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { QuestionLink } from './QuestionLink'

type Props = { bank: string; contrast?: boolean; onPress: () => void }

/** Invites who has no account at `bank` to open one. */
export function Disclaimer({ bank, contrast, onPress }: Props) {
  const intl = useIntl()
  return (
    <QuestionLink
      type="caption"
      testID="disclaimer"
      question={intl.formatMessage({ id: 'auth.dontHaveAccount' }, { bank })}
      link={intl.formatMessage({ id: 'app.openAccount' })}
      contrast={contrast}
      onPress={onPress}
      style={styles.line}
    />
  )
}

const styles = StyleSheet.create({ line: { marginTop: spacings.sm } })
