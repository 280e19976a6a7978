import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import SettingsHeader from '../SettingsHeader'

type Datum = {
  labelId: MessageId
  value: string | number | undefined
  /** Shares its line with another. */
  half?: boolean
  /** Without a value it shows nothing, where the others show "-". */
  mayBeBlank?: boolean
}

/** A screen that only shows what the bank knows of the customer. */
export function DetailsView({ titleId, data }: { titleId: MessageId; data: Datum[] }) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: titleId })} onBackPress={goBack} />
      <ScrollView alwaysBounceVertical={false}>
        <View testID="profileData" style={styles.page}>
          {data.map(({ labelId, value, half, mayBeBlank }) => (
            <FormGroup
              key={labelId}
              label={intl.formatMessage({ id: labelId })}
              style={half ? styles.half : styles.whole}
            >
              <Text numberOfLines={0}>{value || (mayBeBlank ? '' : '-')}</Text>
            </FormGroup>
          ))}
        </View>
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacings.xs, padding: spacings.md },
  whole: { width: '100%' },
  half: { width: '50%', paddingRight: spacings.xs },
})
