import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard, View } from 'react-native'
import type { GoalSaving } from '@/api/records/savings'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import TouchableBanner from '@/ui/base/TouchableBanner'
import FormGroup from '@/ui/form/FormGroup'
import ListModal from '@/ui/lists/ListModal'
import { shortAmount } from '../amounts'
import { kindOf } from '../selectors'

type Shown = { label: string; saving: GoalSaving; currency: string }

type Props = Shown & { savings: GoalSaving[]; onChange: (id: number) => void }

/** The chosen goal as a banner that opens the list of those on offer, itself first. */
export default function SavingsPicker({ savings, onChange, ...chosen }: Props) {
  const intl = useIntl()
  const [isOpen, setOpen] = useState(false)
  const title = intl.formatMessage({ id: 'savings.title' })
  const close = () => setOpen(false)

  function open() {
    Keyboard.dismiss()
    setOpen(true)
  }

  function choose(id: number) {
    onChange(id)
    close()
  }

  return (
    <>
      <TouchableBanner testID="savingsBanner" onPress={open}>
        <NameAndAmount {...chosen} />
      </TouchableBanner>
      <ListModal
        aria-label={title}
        keyboardShouldPersistTaps="always"
        isModalVisible={isOpen}
        onModalClose={close}
        header={<ListModal.Header title={title} onModalClose={close} />}
        data={[chosen.saving, ...savings.filter(({ id }) => id !== chosen.saving.id)]}
        renderItem={saving => (
          <DSavingsSelectionListItem
            saving={saving}
            currency={chosen.currency}
            selected={saving.id === chosen.saving.id}
            onPress={() => choose(saving.id)}
          />
        )}
      />
    </>
  )
}

// Phones know the first, browsers the second.
const current = { accessibilityState: { selected: true }, 'aria-current': true }

type TileProps = Omit<Shown, 'label'> & { selected: boolean; onPress: () => void }

function DSavingsSelectionListItem({ saving, currency, selected, onPress }: TileProps) {
  const intl = useIntl()
  const theme = useTheme()
  const colors = selected
    ? { borderColor: theme.color(), backgroundColor: theme.color('primary', 'lighter') }
    : { borderColor: theme.color('dark', 'lighter') }

  return (
    <Card
      touch="opacity"
      testID={`choice-${saving.id}`}
      {...(selected && current)}
      onPress={onPress}
      style={[styles.tile, colors]}
    >
      <NameAndAmount label={intl.formatMessage({ id: `savings.${kindOf(saving)}` })} {...{ saving, currency }} />
    </Card>
  )
}

function NameAndAmount({ label, saving, currency }: Shown) {
  const intl = useIntl()
  return (
    <FormGroup label={label} labelSideContent={<CurrencyBadge label={currency} />} last>
      <View style={styles.row}>
        <Text type="callout" style={styles.name}>
          {saving.name}
        </Text>
        <Text type="headline">{shortAmount(saving.currentAmount, intl)}</Text>
      </View>
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  tile: { padding: spacings.sm, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  name: { flex: 1 },
})
