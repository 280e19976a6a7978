import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { openLink } from './openLink'

type Props = { url: string | undefined; label: string; about?: string; testID: string }

/** A small line under a text that leads to the bank's page about it. Without an address there is none. */
export default function WebLink({ url, label, about, testID }: Props) {
  const dispatch = useAppDispatch()
  if (!url) return null
  return (
    <Touchable.Opacity
      role="link"
      aria-label={about && `${label}: ${about}`}
      testID={testID}
      onPress={() => dispatch(openLink(url))}
      style={styles.link}
    >
      <Text type="caption" color="primary">
        {label}
      </Text>
    </Touchable.Opacity>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: minimumTarget, marginVertical: -spacings.xs },
})
