import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Modal from '@/ui/layers/Modal'

type Props = { visible: boolean; description: string; onCancel?: () => void }

/** Stands while the sensor reads. An unrecognised finger is the system's to report: it doesn't tell us. */
export function DAndroidPrompt({ visible, description, onCancel, style, theme }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  return (
    <Modal
      float
      modalVisible={visible}
      onModalClose={onCancel}
      backdropOpacity={theme.opacity('secondary')}
      aria-label={description}
      style={style.screen}
    >
      <View style={style.card}>
        <Icon name="fingerprint" size="lg" color="primary" />
        <Text align="center" numberOfLines={2}>
          {description}
        </Text>
        <Button type="link" testID="cancel" onPress={() => onCancel?.()}>
          {intl.formatMessage({ id: 'android.fingerprint.prompt' })}
        </Button>
      </View>
    </Modal>
  )
}
DAndroidPrompt.displayName = 'AndroidPrompt'

const styles = (theme: Theme) =>
  StyleSheet.create({
    screen: { justifyContent: 'center' },
    card: {
      alignItems: 'center',
      rowGap: spacings.md,
      padding: spacings.md,
      borderRadius: spacings.sm,
      backgroundColor: theme.color('white'),
    },
  })

export default inject(DAndroidPrompt, styles)
