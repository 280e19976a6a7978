/*
 * Offers accounts as tiles in a list panel and closes it after a choice. The parent owns the
 * visibility: `isModalVisible` is not picked out below but travels on with the remaining list
 * props.
 */
import type { ScrollViewProps } from 'react-native'
import ListModal from '@/ui/lists/ListModal'
import SourceAccountListItem from './SourceAccountListItem'
import type { Account } from './types'

type Props = ScrollViewProps & {
  accountIds: readonly string[]
  isModalVisible: boolean
  /** Also called once the panel is gone. */
  onModalClose: () => void
  onAccountSelection: (account: Account) => void
  headerTitle: string
  selectedId?: string
  showAccountType?: boolean
}

export default function AccountSelectionModal({
  accountIds,
  onModalClose,
  onAccountSelection,
  headerTitle,
  selectedId,
  showAccountType,
  ...list
}: Props) {
  // The choice is reported before the panel closes, so the parent already has the account when
  // `onModalClose` runs.
  function choose(account: Account) {
    onAccountSelection(account)
    onModalClose()
  }

  // The caller's props can replace the label and the keyboard setting, but not what follows the
  // spread. A choice can lead to `onModalClose` twice, at once and again when the panel has gone,
  // so it must bear repeating.
  return (
    <ListModal
      aria-label={headerTitle}
      keyboardShouldPersistTaps="always"
      {...list}
      onModalClose={onModalClose}
      onModalHide={onModalClose}
      header={<ListModal.Header title={headerTitle} onModalClose={onModalClose} />}
      data={accountIds}
      renderItem={id => (
        <SourceAccountListItem
          accountId={id}
          selected={id === selectedId}
          showAccountType={showAccountType}
          onPress={choose}
        />
      )}
    />
  )
}
