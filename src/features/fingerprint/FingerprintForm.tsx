/*
 * Draws the invitation to set up the login by fingerprint. It keeps no state and starts nothing by
 * itself: the button calls `read`, which the owner passes in, and what follows is the owner's
 * concern.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/Button'
import Text from '@/ui/Text'
import { useSensorName } from './useSensorName'

/** Explains the login by fingerprint, and offers to set it up. */
export function DFingerprintForm({ read, style }: Themed<{ read: () => void }, typeof styles>) {
  const intl = useIntl()
  // The same name makes the title and fills the placeholder in the subtitle, so the two can't
  // differ.
  const biometrics = useSensorName()

  return (
    <View style={[style.container, style.parent]}>
      <Text type="title" align="center">
        {biometrics}
      </Text>
      <Text type="callout" align="center" numberOfLines={0}>
        {intl.formatMessage({ id: 'setup.fingerprint.subtitle' }, { biometrics })}
      </Text>
      <Button type="light" testID="activate" onPress={read} style={style.button}>
        {intl.formatMessage({ id: 'setup.activate' })}
      </Button>
    </View>
  )
}
DFingerprintForm.displayName = 'FingerprintForm'

const styles = () =>
  StyleSheet.create({
    container: { flex: 1, justifyContent: 'center', rowGap: spacings.sm, padding: spacings.md },
    button: { marginTop: spacings.md },
  })

/**
 * The default export gets its `style` from `inject`; the named one has to be given it.
 */
export default inject(DFingerprintForm, styles)
