import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Button from '@/ui/buttons/Button'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import { StepHeading } from './StepHeading'

type Props = {
  title: string
  message: string
  icon: string
  errorMessage?: string
  onActivate: () => void
  /** Of the button. */
  testID: string
}

/** Explains something that one press switches on. */
export function StepOffer({ title, message, icon, errorMessage, onActivate, testID }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  const side = scale.vertical(128)

  return (
    <>
      <StepHeading title={title} message={message} />
      <View style={[styles.disc, { width: side, height: side, backgroundColor: theme.color('primary', 'lighter') }]}>
        <Icon name={icon} size="xl" color="primary" />
      </View>
      <View style={styles.footer}>
        <FormErrorMessage errorMessage={errorMessage} />
        <Button type="light" testID={testID} onPress={onActivate}>
          {intl.formatMessage({ id: 'setup.activate' })}
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacings.sm,
    borderRadius: '50%',
  },
  footer: { marginTop: 'auto', rowGap: spacings.sm, padding: spacings.md },
})
