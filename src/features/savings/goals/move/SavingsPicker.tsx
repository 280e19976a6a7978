import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard } from 'react-native'
import type { GoalSaving } from '@/api/records/savings'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import { markedCurrent } from '@/ui/base/markedCurrent'
import Text from '@/ui/base/Text'
import TouchableBanner from '@/ui/base/TouchableBanner'
import FormGroup from '@/ui/form/FormGroup'
import { withField } from '@/ui/form/withField'
import ListModal from '@/ui/lists/ListModal'
import { shortAmount } from '../amounts'
import { kindOf } from '../selectors'

type Shown = { label: string; savings: Pick<GoalSaving, 'name' | 'currentAmount'>; currency: string }

type Props = Shown & { savings: GoalSaving; others: GoalSaving[]; onChange: (id: number) => void }

type FieldProps = Omit<Props, 'savings' | 'onChange'> & { value?: string; onValueChange: (id: string) => void }

/** What the form's entry names, for as long as it is on offer, else the first. */
export const goalOf = (others: readonly GoalSaving[], chosen?: string) =>
  others.find(({ id }) => String(id) === chosen) ?? others[0]

export const SavingsField = withField<FieldProps>(({ value, onValueChange, label, others, currency }) => {
  const savings = goalOf(others, value)
  return (
    savings && <SavingsPicker {...{ label, others, currency, savings }} onChange={id => onValueChange(String(id))} />
  )
})

/** The chosen goal as a banner that opens the list of those on offer, itself first. */
function SavingsPicker({ others, onChange, ...chosen }: Props) {
  const intl = useIntl()
  const [isOpen, setOpen] = useState(false)
  const selectedId = chosen.savings.id

  function open() {
    Keyboard.dismiss()
    setOpen(true)
  }

  return (
    <>
      <SavingsBanner {...chosen} onPress={open} />
      <SavingsSelectionModal
        headerTitle={intl.formatMessage({ id: 'savings.title' })}
        savingsIds={[selectedId, ...others.map(({ id }) => id).filter(id => id !== selectedId)]}
        selectedId={selectedId}
        currency={chosen.currency}
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onSavingsSelection={({ id }) => onChange(id)}
      />
    </>
  )
}

/** A goal that can't be changed for another has no `onPress`. */
export function SavingsBanner({ onPress, ...shown }: Shown & { onPress?: () => void }) {
  if (!onPress) {
    return (
      <Banner>
        <NameAndAmount {...shown} />
      </Banner>
    )
  }
  return (
    <TouchableBanner testID="savingsBanner" onPress={onPress}>
      <NameAndAmount {...shown} />
    </TouchableBanner>
  )
}

type ModalProps = {
  headerTitle: string
  savingsIds: number[]
  selectedId: number
  currency: string
  isModalVisible: boolean
  onModalClose: () => void
  onSavingsSelection: (saving: GoalSaving) => void
}

function SavingsSelectionModal(props: ModalProps) {
  const { headerTitle, savingsIds, selectedId, currency, isModalVisible, onModalClose, onSavingsSelection } = props
  const goals = useAppSelector(state => state.savings.entities)

  function choose(saving: GoalSaving) {
    onSavingsSelection(saving)
    onModalClose()
  }

  return (
    <ListModal
      aria-label={headerTitle}
      keyboardShouldPersistTaps="always"
      {...{ isModalVisible, onModalClose }}
      header={<ListModal.Header title={headerTitle} onModalClose={onModalClose} />}
      data={savingsIds.flatMap(id => goals[id] ?? [])}
      renderItem={savings => (
        <DSavingsSelectionListItem
          {...{ savings, currency }}
          selected={savings.id === selectedId}
          onPress={() => choose(savings)}
        />
      )}
    />
  )
}

type TileProps = Omit<Shown, 'label'> & { savings: GoalSaving; selected: boolean; onPress: () => void }

function DSavingsSelectionListItem({ savings, currency, selected, onPress }: TileProps) {
  const intl = useIntl()
  const theme = useTheme()
  const colors = selected
    ? { borderColor: theme.color(), backgroundColor: theme.color('primary', 'lighter') }
    : { borderColor: theme.color('dark', 'lighter') }

  return (
    <Card
      touch="opacity"
      testID={`choice-${savings.id}`}
      {...(selected && markedCurrent)}
      onPress={onPress}
      style={[styles.tile, colors]}
    >
      <NameAndAmount label={intl.formatMessage({ id: `savings.${kindOf(savings)}` })} {...{ savings, currency }} />
    </Card>
  )
}

function NameAndAmount({ label, savings, currency }: Shown) {
  const intl = useIntl()
  return (
    <FormGroup label={label} labelSideContent={<CurrencyBadge label={currency} />} last>
      <Line beside={<Text type="headline">{shortAmount(savings.currentAmount, intl)}</Text>}>
        <Text type="callout">{savings.name}</Text>
      </Line>
    </FormGroup>
  )
}

const styles = StyleSheet.create({ tile: { padding: spacings.sm, borderWidth: 1 } })
