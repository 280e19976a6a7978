/*
 * Shows how an order ended: an icon in a coloured chip and, below it, the operation's name with
 * its outcome, or a screen's own component. The status comes from the caller, but the error is
 * read from the route and can overrule it: an error with an unknown outcome gets its own look, its
 * own text and the error's message. The texts are also passed to the announcement, so what is read
 * out matches what is seen.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ApiError } from '@/api/apiError'
import { useAnyParams } from '@/navigation/hooks'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import type { Status } from '@/utils/constants'

type Props = {
  status: Status
  /** Names the operation: the kit adds how it ended. */
  message?: string
  /** In place of both lines. */
  messageComponent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * Has one key more than the statuses in use here: `unknown` is chosen during the render and isn't
 * passed in.
 */
const looks = {
  success: { icon: 'check-thin', role: 'success', text: 'transaction.status.success' },
  error: { icon: 'cross-thin', role: 'warning', text: 'transaction.status.error' },
  pending: { icon: 'clock', role: 'success', text: 'transaction.status.pending' },
  unknown: { icon: 'clock', role: 'warning', text: 'transaction.status.unknown' },
} as const

export function DTransactionStatusResult({ status, message, messageComponent, style, theme }: Themed<Props>) {
  const intl = useIntl()
  // Read from the route, so that no screen can forget it: who is told "not successful" pays a second time.
  const { error } = useAnyParams<{ error?: ApiError }>()
  // Both conditions are needed. A caller that passes "success" or "pending" keeps that look even
  // if the route holds such an error.
  const isUnknown = status === 'error' && error?.unknownOutcome
  // For example, "error" with `unknownOutcome` gives the clock in the warning colour, while a
  // plain "error" gives the cross.
  const { icon, role, text } = looks[isUnknown ? 'unknown' : status]
  const outcome = intl.formatMessage({ id: text })

  // An own component gives way when the outcome is unknown, since its words may claim a failure
  // that nobody has confirmed.
  return (
    <View testID="statusResult" style={[styles.result, style]}>
      <View style={[styles.chip, { backgroundColor: theme.color(role, 'light') }]}>
        <Icon name={icon} size="lg" color={role} />
      </View>
      {messageComponent && !isUnknown ? (
        messageComponent
      ) : (
        <Announcement role="status" says={[message, outcome, isUnknown && error.message]} style={styles.texts}>
          <View style={styles.lines}>
            {message ? (
              <Text type="callout" align="center" numberOfLines={0}>
                {message}
              </Text>
            ) : null}
            <Text type="callout" align="center" numberOfLines={0}>
              {outcome}
            </Text>
          </View>
          {isUnknown && (
            <Text type="bodybold" align="center" numberOfLines={0}>
              {error.message}
            </Text>
          )}
        </Announcement>
      )}
    </View>
  )
}
DTransactionStatusResult.displayName = 'Transaction.Status.Result'

/**
 * Scaled once and used for width, height and radius, so the chip stays a circle on any screen
 * size.
 */
const chipSide = scale.vertical(2 * spacings.xl)

/**
 * Scaled by hand, because the `StyleSheet` here is React Native's and not the theme's.
 */
const rowGap = scale.vertical(spacings.sm)

const styles = StyleSheet.create({
  result: { alignItems: 'center', rowGap },
  texts: { alignSelf: 'stretch', rowGap },
  chip: { width: chipSide, height: chipSide, borderRadius: chipSide, alignItems: 'center', justifyContent: 'center' },
  lines: { rowGap: spacings.xxxs },
})

export default inject(DTransactionStatusResult)
