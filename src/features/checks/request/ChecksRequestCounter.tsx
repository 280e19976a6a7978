import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button, { type ButtonProps } from '@/ui/buttons/Button'
import { chosen } from '@/ui/buttons/Pill'
import Picker from '@/ui/form/Picker'

const few = [1, 2, 3]
const more = [4, 5, 6, 7, 8, 9]

type Props = { selected: number; onPress: (lots: number) => void }

/** How many lots: a button each for the usual numbers, and a list for the others. */
export default function DChecksRequestCounter({ selected, onPress }: Props) {
  const intl = useIntl()
  const labelOf = (lots: number) => `${lots} ${intl.formatMessage({ id: 'checks.request.lots' })}`
  const isMore = more.includes(selected)

  return (
    <View style={styles.row}>
      {few.map(lots => (
        <View key={lots} style={styles.cell}>
          <DToggleableButton
            testID={`selectCheckLot${lots}`}
            aria-label={`${intl.formatMessage({ id: 'checks.request.amount' })}: ${lots}`}
            label={String(lots)}
            iconBottom={`check-lot-${lots}`}
            iconSize="lg"
            active={selected === lots}
            onPress={() => onPress(lots)}
          />
        </View>
      ))}
      <Picker
        testID="checksCounter"
        label={intl.formatMessage({ id: 'checks.request.quantity' })}
        data={more.map(lots => ({ value: lots, label: labelOf(lots) }))}
        value={selected}
        onValueChange={onPress}
        style={styles.cell}
      >
        <DToggleableButton
          testID="selectMoreLots"
          label={isMore ? String(selected) : '+'}
          active={isMore}
          onPress={() => {}}
        />
      </Picker>
    </View>
  )
}

function DToggleableButton({ label, active, ...button }: ButtonProps & { label: string; active: boolean }) {
  return (
    <Button
      {...button}
      {...{ [chosen]: active }}
      type={active ? 'fill' : 'lighter'}
      debouncePress={false}
      style={styles.button}
    >
      {label}
    </Button>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: spacings.xs },
  cell: { flex: 1 },
  button: { minHeight: 96, paddingHorizontal: 0, paddingVertical: spacings.xs, borderRadius: spacings.xs },
})
