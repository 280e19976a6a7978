/*
 * Supplies the parts of the form that ask for a destination: the heading with its source buttons,
 * the card of a chosen beneficiary, the account field and the schema that checks it. The parts
 * hold no state; values and handlers come from the form that uses them. Field and schema are tied
 * by the key account, which must be the same in both.
 */
import type { ComponentProps, ReactNode } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { View } from 'react-native'
import { object, string } from 'yup'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import { initialOf } from '@/features/transfers/beneficiaries/selectors'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import InputAccountSelection from '@/ui/form/InputAccountSelection'
import { validationMessages } from '@/utils/validationMessages'
import { alphanumeric } from '@/utils/validators'

/** "To", and beside it the buttons that lead to saved destinations. */
export function DestinationHeading({ children }: { children: ReactNode }) {
  const intl = useIntl()
  return (
    <View style={[styles.row, styles.heading]}>
      <Text type="caption" color="dark-light-solid" style={styles.fill}>
        {intl.formatMessage({ id: 'app.to' }).toUpperCase()}
      </Text>
      {children}
    </View>
  )
}

/**
 * The keys are icon names as well as the only names SourceButton accepts, so a new source needs
 * its label here first.
 */
const sources = { bookmark: 'transfers.frequentOperations.title', person: 'transfers.beneficiaries' } as const

export function SourceButton(props: { name: keyof typeof sources; testID: string; onPress: () => void }) {
  const label = useIntl().formatMessage({ id: sources[props.name] })
  return <IconButton {...props} color="primary" noBackground noGutter aria-label={label} />
}

type CardProps = { beneficiary: SavedBeneficiary; onBeneficiaryCancel: () => void }

/**
 * The name takes the free width and at most two lines, which keeps the clear button in view beside
 * a long one.
 */
export function TransfersBeneficiaryCard({ beneficiary, onBeneficiaryCancel }: CardProps) {
  const intl = useIntl()
  return (
    <View style={[styles.row, styles.card]}>
      <Avatar size="sm" letter={initialOf(beneficiary)} />
      <Text color="dark" numberOfLines={2} style={styles.fill}>
        {beneficiary.name}
      </Text>
      <Button type="link" testID="cancelBeneficiary" onPress={onBeneficiaryCancel}>
        {intl.formatMessage({ id: 'app.clear' })}
      </Button>
    </View>
  )
}

/**
 * The props are spread last and would override what stands before them, so the type leaves out
 * name and buttonLabel. A different name would cut the field off from the schema and from refusals
 * set on account.
 */
export function DestinationField(props: Omit<ComponentProps<typeof InputAccountSelection>, 'name' | 'buttonLabel'>) {
  const intl = useIntl()
  return (
    <InputAccountSelection
      name="account"
      label={intl.formatMessage({ id: 'transfers.field.label' })}
      buttonLabel={intl.formatMessage({ id: 'transfers.field.accounts' })}
      {...props}
    />
  )
}

/** The bank may write the `named` numbers, which are its own, in characters that nobody may type. */
export function destinationSchema(intl: IntlShape, named: readonly string[] = []) {
  const messages = validationMessages(intl)
  // Either condition is enough. A named number is compared as a whole, so changing one character
  // of it brings back the alphanumeric test.
  const isNumber = (text = '') => alphanumeric.test(text) || named.includes(text)
  return object({
    account: string().required(messages.required()).test('number', messages.alphanumeric(), isNumber),
  })
}

/**
 * In both rows, fill takes the remaining width and pushes the buttons to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  heading: { columnGap: spacings.lg, paddingVertical: spacings.xs },
  card: { columnGap: spacings.sm },
  fill: { flex: 1 },
})
