/*
 * Draws a link that opens the kept copy of an attachment. The caller decides on the words: the
 * file's name in the documents' step, the document's description in the summary. A copy that
 * cannot be opened is reported by openAttachment itself.
 */
import { StyleSheet } from 'react-native'
import { useAppDispatch } from '@/reducers/hooks'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import type { OpenAccountAttachment } from '../types'
import { openAttachment } from './attachments'

type Props = { attachment: OpenAccountAttachment; children: string }

export function DOpenAccountDocumentOpener({ attachment, children }: Props) {
  const dispatch = useAppDispatch()
  return (
    <Touchable.Opacity testID="open" onPress={() => dispatch(openAttachment(attachment))} style={styles.link}>
      <Text type="callout" color="primary" numberOfLines={2}>
        {children}
      </Text>
    </Touchable.Opacity>
  )
}

const styles = StyleSheet.create({ link: { flexShrink: 1, justifyContent: 'center', minHeight: minimumTarget } })
