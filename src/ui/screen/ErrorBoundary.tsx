/*
 * Catches what is thrown while the children are drawn, keeps it as text, and draws a fallback in
 * their place. The fallback is wrapped in a component that sends the text to the log once it is on
 * the screen. The usual fallback is a full page with its own header and way back, which words
 * itself by the route's params: the outcome of a finished order, or else a general notice. Nothing
 * resets the failure, so the children return only with a new mount.
 */
import { Component, type ReactNode, useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { sendLogError } from '@/api/logActions'
import { useAnyParams, useNavigation, useRouteEvent } from '@/navigation/hooks'
import { statusBar } from '@/platform/statusBar'
import { useAppDispatch } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import TextGroup from '@/ui/form/TextGroup'
import Header from './Header'
import { useHeaderHeight } from './headerHeight'
import { orderOutcome } from './orderOutcome'

type Props = {
  children: ReactNode
  /** For what is not a route: drawn in place of the notice and its way back. */
  fallback?: ReactNode
}
/**
 * Undefined means that nothing has failed; an empty string is already a failure, which is why
 * `render` compares with undefined.
 */
type State = { failure?: string }

/** Replaces a route that fails while it is drawn or loaded, header and all, for as long as the route lives. */
class ErrorBoundary extends Component<Props, State> {
  state: State = {}

  /**
   * Anything can be thrown, so the result must be a string in every case: an error without a stack
   * gives its name and message, and a thrown `undefined` gives the text "undefined", which still
   * counts as a failure.
   */
  static getDerivedStateFromError = (error: unknown): State => ({
    failure: (error instanceof Error && error.stack) || String(error),
  })

  render() {
    const { failure } = this.state
    // The default applies to undefined only: a `fallback` of null is respected and draws nothing.
    const { children, fallback = <ErrorBoundaryBody /> } = this.props
    return failure === undefined ? children : <Logged failure={failure}>{fallback}</Logged>
  }
}

/**
 * A component of its own because a class can't use hooks.
 */
function Logged({ failure, children }: { failure: string; children: ReactNode }) {
  const dispatch = useAppDispatch()
  // `void` keeps the result of `dispatch` from being returned, as React would take it for a
  // cleanup function. The effect runs again only if the failure or `dispatch` changes, not at each
  // drawing.
  useEffect(() => void dispatch(sendLogError(failure)), [dispatch, failure])
  return children
}

export function DErrorBoundaryHeader({ onPress, theme }: Themed<{ onPress: () => void }>) {
  return (
    <Header
      headerLeft={<Header.Back size="xs" onPress={onPress} />}
      style={{ backgroundColor: theme.color('white') }}
    />
  )
}
DErrorBoundaryHeader.displayName = 'ErrorBoundary.Header'

const ErrorBoundaryHeader = inject(DErrorBoundaryHeader)

/**
 * Has the fields that are read from `orderOutcome`, with no rows, so that the page is drawn in one
 * way for both. A row's `labelId` is also its key and must not occur twice.
 */
const unavailable = { titleId: 'app.unavailable', messageId: 'app.unavailable.message', rows: [] } as const

export function DErrorBoundaryBody({ style }: Themed<object, typeof styles>) {
  const intl = useIntl()
  const { goBack } = useNavigation()
  const params = useAnyParams()
  // Makes up for the header above, so the notice is centred on the page and not on what is left of
  // it. With a header of 100 on a page of 800, the content lies between 100 and 700, around 400.
  const paddingBottom = useHeaderHeight()
  // Who is told "not possible" of an order that was carried out pays a second time.
  const { titleId, messageId, rows } = params.isOrderFinished ? orderOutcome(params) : unavailable
  const title = intl.formatMessage({ id: titleId })
  const message = intl.formatMessage({ id: messageId })

  // The page is white, so the bar needs dark content whatever the failed route had asked for.
  useRouteEvent('didFocus', () => statusBar.setStyle('dark-content'))

  return (
    <View style={style.page}>
      <ErrorBoundaryHeader onPress={goBack} />
      <Announcement role="alert" says={[title, message]} style={[style.notice, { paddingBottom }]}>
        <Text role="heading" type="headline" align="center" numberOfLines={0} style={style.title}>
          {title}
        </Text>
        {rows.map(({ labelId, value }) => (
          <TextGroup
            key={labelId}
            label={intl.formatMessage({ id: labelId })}
            value={String(value)}
            type="headline"
            align="center"
          />
        ))}
        <Text type="callout" color="dark-light" align="center" numberOfLines={0}>
          {message}
        </Text>
      </Announcement>
    </View>
  )
}
DErrorBoundaryBody.displayName = 'ErrorBoundary.Body'

const styles = (theme: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.color('white') },
    notice: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacings.md,
    },
    title: { paddingBottom: spacings.sm },
  })

const ErrorBoundaryBody = inject(DErrorBoundaryBody, styles)

export default Object.assign(ErrorBoundary, { Body: ErrorBoundaryBody, Header: ErrorBoundaryHeader })
