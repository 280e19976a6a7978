import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { InputType } from '@/api/records/configuration'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import InputGroup from '@/ui/form/InputGroup'
import PositionBox from './PositionBox'
import Question from './Question'

type Props = { positions: number[]; inputSettings: { type: InputType }; onSubmit: (characters: string[]) => unknown }

export default function ConfirmationKeyInput({ positions, inputSettings, onSubmit }: Props) {
  const intl = useIntl()
  return (
    <Question type="confirmationKey">
      <View style={styles.row}>
        <InputGroup
          title={intl.formatMessage({ id: 'confirmations.confirmationKey.title' })}
          data={positions}
          onSubmit={onSubmit}
          renderItem={({ item: position, ...boxes }, index) => (
            <View style={styles.position}>
              <Text type="caption" color="dark-light-solid" align="center">
                {intl.formatMessage({ id: 'ordinal' }, { value: position })}
              </Text>
              <PositionBox
                boxes={boxes}
                index={index}
                type={inputSettings.type}
                label={intl.formatMessage({ id: 'form.character' }, { position })}
              />
            </View>
          )}
        />
      </View>
    </Question>
  )
}
ConfirmationKeyInput.displayName = 'ConfirmationKey.Input'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacings.sm },
  position: { rowGap: spacings.xs, marginBottom: spacings.md },
})
