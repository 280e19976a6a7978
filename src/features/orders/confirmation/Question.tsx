import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { ConfirmationType } from '@/api/records/confirmation'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import type { OpenAccountConfirmationType } from '@/utils/businessConstants'

type Props = {
  type: Exclude<ConfirmationType, 'validationOnly'>
  /** Where the code of an `otp` went. */
  destination?: OpenAccountConfirmationType
  hideMessage?: boolean
  children: ReactNode
}

/** Names the secret above its boxes, and says below them what to type. */
export default function Question({ type, destination, hideMessage, children }: Props) {
  const intl = useIntl()
  return (
    <View style={styles.question}>
      <Text role="heading" type="headline" align="center" numberOfLines={0} style={styles.title}>
        {intl.formatMessage({ id: `confirmations.${type}.title` })}
      </Text>
      {children}
      {!hideMessage && (
        <Text type="footnote" color="dark-light-solid" align="center" numberOfLines={0}>
          {intl.formatMessage({ id: `confirmations.${type}.message` }, { destination })}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  question: { paddingHorizontal: spacings.md, paddingTop: spacings.xs, paddingBottom: spacings.md },
  title: { marginBottom: spacings.md },
})
