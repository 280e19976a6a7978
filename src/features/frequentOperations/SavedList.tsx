/*
 * Shows saved transfers or payments as rows, with a panel for the details and a question before
 * some deletions. The caller supplies the entries and the two ways of loading them; this component
 * holds just the chosen entry and which of its two layers is open. A row opens the panel or starts
 * a deletion, and both ways of deleting end in `remove`, which asks for the lists again once the
 * bank has agreed.
 */
import { type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Alert from '@/ui/dialogs/Alert'
import EmptyList from '@/ui/lists/EmptyList'
import SimpleList from '@/ui/lists/SimpleList'
import Preloader from '@/ui/screen/Preloader'
import { useAttempt } from '@/ui/screen/useAttempt'
import type { Load } from '@/ui/screen/useLoad'
import { savedLists } from './actions'
import { FrequentOperationDetails } from './FrequentOperationDetails'
import { DFrequentOperationsListItem } from './FrequentOperationsListItem'
import type { SavedEntry } from './SavedEntry'

export type SavedListProps = {
  header: ReactNode
  /** In place of the usual line above the rows. */
  message?: string
  /**
   * Takes the deletion from the rows and the panel, even from a customer who holds the permission.
   */
  disableDelete?: boolean
}

type Props = SavedListProps & {
  /**
   * Chooses the texts, and whether a deletion from a row asks first.
   */
  subject: 'transfers' | 'payments'
  load: Load
  entries: SavedEntry[]
  /**
   * Runs after a successful deletion, apart from the Preloader's own `load`.
   */
  reload: () => Promise<unknown>
}

export function SavedList({ subject, header, load, entries, message, disableDelete, reload }: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const permissions = usePermissions()
  // The entry stays while its panel or its question closes.
  const [chosen, setChosen] = useState<{ entry: SavedEntry; shown?: 'panel' | 'question' }>()
  // Drops `shown` alone; with nothing chosen it stays undefined.
  const close = () => setChosen(chosen && { entry: chosen.entry })

  // The permission follows the entry's kind and not the subject, as a tax transfer stands among
  // the payments but has a permission of its own. Without an id the delete request couldn't name
  // the entry.
  const mayDelete = ({ kind, id }: SavedEntry) =>
    !disableDelete && id !== undefined && permissions.includes(savedLists[kind].permissions.remove)

  // Closes the layer before the request starts. A failed deletion stops here, without a reload.
  // The reload has an `attempt` of its own, so its failure is handled apart from the deletion that
  // succeeded.
  async function remove(entry: SavedEntry) {
    close()
    if (await attempt(dispatch(savedLists[entry.kind].remove(entry.id)))) attempt(reload())
  }

  // For the rows: a transfer is deleted after the question, a payment at once. The panel's button
  // calls `remove` directly for both.
  const askOrRemove = (entry: SavedEntry) =>
    subject === 'transfers' ? setChosen({ entry, shown: 'question' }) : remove(entry)

  // Stands above the rows and is left out of an empty list, which has its own text.
  const intro = (
    <Text type="caption" color="dark-light-solid" align="center" numberOfLines={0} style={styles.message}>
      {message ?? intl.formatMessage({ id: `frequentOperations.${subject}.message` })}
    </Text>
  )

  return (
    <Preloader load={load}>
      {header}
      <SimpleList
        data={entries}
        ListHeaderComponent={entries.length > 0 && intro}
        ListEmptyComponent={<EmptyList messageId={`empty.frequentOperations.${subject}`} />}
        renderItem={(entry, isLast, index) => (
          <DFrequentOperationsListItem
            // Each of the bank's lists counts its own ids, and some of its entries may have none.
            key={`${entry.kind}-${entry.id ?? `at ${index}`}`}
            entry={entry}
            isLastItem={isLast}
            onItemPress={() => setChosen({ entry, shown: 'panel' })}
            onDelete={mayDelete(entry) ? () => askOrRemove(entry) : undefined}
          />
        )}
      />
      {chosen && (
        <>
          <FrequentOperationDetails
            subject={subject}
            entry={chosen.entry}
            isModalVisible={chosen.shown === 'panel'}
            onModalClose={close}
            onDelete={mayDelete(chosen.entry) ? () => remove(chosen.entry) : undefined}
          />
          <Alert
            isVisible={chosen.shown === 'question'}
            title={intl.formatMessage({ id: 'transfers.delete.title' })}
            description={intl.formatMessage({ id: 'transfers.delete.description' })}
            hasCancel
            acceptLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
            onAccept={() => remove(chosen.entry)}
            onDismiss={close}
          />
        </>
      )}
    </Preloader>
  )
}

const styles = StyleSheet.create({ message: { margin: spacings.md } })
