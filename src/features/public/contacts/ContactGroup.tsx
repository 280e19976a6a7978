import { View } from 'react-native'
import type { BankContact, ContactEntry, ContactType } from '@/api/records/contacts'
import { callNumber, sendEmail } from '@/features/documents/openLink'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

type Props = { group: BankContact; types: Record<string, ContactType> }

export function ContactGroup({ group: { title, contacts, description }, types }: Props) {
  return (
    <View>
      <Text role="heading" type="bodybold" numberOfLines={0}>
        {title}
      </Text>
      {contacts?.map(entry => (
        <Entry key={entry.id} entry={entry} kind={types[entry.type]?.type} />
      ))}
      {description ? (
        <Text type="caption" color="dark-light-solid" numberOfLines={0}>
          {description}
        </Text>
      ) : null}
    </View>
  )
}

const openers = new Map([
  ['phone', callNumber],
  ['email', sendEmail],
])

function Entry({ entry: { id, contact }, kind = 'others' }: { entry: ContactEntry; kind?: ContactType['type'] }) {
  const dispatch = useAppDispatch()
  if (!contact) return null

  const open = openers.get(kind)
  const text = (
    <Text type="callout" color={open ? 'primary' : 'dark'} numberOfLines={0}>
      {contact}
    </Text>
  )
  if (!open) return <View style={styles.entry}>{text}</View>

  return (
    <Touchable.Opacity
      role="link"
      testID={`contact-${id}`}
      onPress={() => dispatch(open(String(contact)))}
      style={styles.entry}
    >
      {text}
    </Touchable.Opacity>
  )
}

const styles = StyleSheet.create({ entry: { justifyContent: 'center', minHeight: minimumTarget } })
