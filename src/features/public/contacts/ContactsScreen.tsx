import { BankHeader } from '@/features/public/informations/BankHeader'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import EmptyList from '@/ui/lists/EmptyList'
import ListFailure from '@/ui/lists/ListFailure'
import SimpleList from '@/ui/lists/SimpleList'
import { useLoad } from '@/ui/screen/useLoad'
import { denormalize } from '@/utils/normalize'
import { getContacts } from './actions'
import { ContactGroup } from './ContactGroup'

/** Has no cover: the contacts of an earlier visit are needed most when the bank doesn't answer. */
export default function DContactsContainer() {
  const dispatch = useAppDispatch()
  const { entities, result } = useAppSelector(state => state.contacts)
  const load = useLoad(() => dispatch(getContacts()))

  const inPlaceOfGroups = {
    waiting: null,
    loaded: <EmptyList messageId="contact.empty" />,
    failed: <ListFailure load={load} />,
  }

  return (
    <>
      <BankHeader titleId="app.contacts" />
      <SimpleList
        data={denormalize({ entities: entities.contacts, result: result.contacts })}
        renderItem={group => <ContactGroup key={group.id} group={group} types={entities.types} />}
        ListEmptyComponent={inPlaceOfGroups[load.status]}
        contentContainerStyle={styles.groups}
      />
    </>
  )
}

const styles = StyleSheet.create({ groups: { rowGap: spacings.md, padding: spacings.md } })
