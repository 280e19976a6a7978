import { useIntl } from 'react-intl'
import { isWebAddress, openLink } from '@/features/documents/openLink'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'

export function DInstitutionalLink({ site }: { site: string }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  if (!isWebAddress(site)) return null

  return (
    <Button type="link" testID="openInstitutionalLink" onPress={() => dispatch(openLink(site))} style={styles.link}>
      {intl.formatMessage({ id: 'app.link' })}
    </Button>
  )
}
DInstitutionalLink.displayName = 'Institutional.Link'

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginVertical: spacings.md } })
