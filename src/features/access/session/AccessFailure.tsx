import { useIntl } from 'react-intl'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { loadAccess } from './loadAccess'

/** Stands where a menu would, when it could not be loaded, and offers another try. */
export function AccessFailure({ testID }: { testID: string }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const title = intl.formatMessage({ id: 'menu.failure.title' })
  const message = intl.formatMessage({ id: 'menu.failure.message' })

  return (
    <Announcement role="status" says={[title, message]} style={styles.notice}>
      <Text type="bodybold" align="center" numberOfLines={0}>
        {title}
      </Text>
      <Text type="footnote" color="dark-light" align="center" numberOfLines={0} style={styles.message}>
        {message}
      </Text>
      <Button testID={testID} onPress={() => dispatch(loadAccess())}>
        {intl.formatMessage({ id: 'menu.failure.retry' })}
      </Button>
    </Announcement>
  )
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
  message: { marginTop: spacings.xs, marginBottom: spacings.md },
})
