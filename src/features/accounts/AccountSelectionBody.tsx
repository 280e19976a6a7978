/*
 * Lays out a scrolling list of accounts above a button. It knows the accounts only by id: the
 * caller's `renderItem` turns each id into a tile and is given the selection callback to wire into
 * it.
 */
import { Fragment, type ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import type { Account } from './types'

type Select = (account: Account) => void
type Props = {
  accountIds: readonly string[]
  renderItem: (accountId: string, onAccountSelect: Select) => ReactNode
  onAccountSelect: Select
}

// No screen opens a further account for a customer yet.
const leadNowhere = () => {}

/**
 * The ids double as React keys, so a number may appear only once in the list.
 */
export function DAccountSelectionBody({ accountIds, renderItem, onAccountSelect }: Props) {
  const intl = useIntl()
  return (
    <View style={styles.body}>
      <ScrollView contentContainerStyle={styles.list}>
        {accountIds.map(id => (
          <Fragment key={id}>{renderItem(id, onAccountSelect)}</Fragment>
        ))}
      </ScrollView>
      <Button testID="newAccount" onPress={leadNowhere} style={styles.button}>
        {intl.formatMessage({ id: 'accounts.createNew' })}
      </Button>
    </View>
  )
}
DAccountSelectionBody.displayName = 'Account.Selection.Body'

/**
 * The body can shrink as well as grow, so a long list scrolls within the space there is and the
 * button keeps its place below it.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  list: { rowGap: spacings.xs, padding: spacings.xs },
  button: { alignSelf: 'center', width: '60%', marginVertical: spacings.sm },
})

export default DAccountSelectionBody
