import { Component, type ReactNode, useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { sendLogError } from '@/api/logActions'
import { useNavigation, useRouteEvent } from '@/navigation/hooks'
import { statusBar } from '@/platform/statusBar'
import { useAppDispatch } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Header from './Header'

type State = { failure?: string }

/** Replaces a route that fails while it is drawn or loaded, header and all, for as long as the route lives. */
export default class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = {}

  static getDerivedStateFromError = (error: unknown): State => ({
    failure: (error instanceof Error && error.stack) || String(error),
  })

  render() {
    const { failure } = this.state
    return failure === undefined ? this.props.children : <ErrorBoundaryBody failure={failure} />
  }
}

function DErrorBoundaryBody({ failure, style }: Themed<{ failure: string }, typeof styles>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()

  useEffect(() => void dispatch(sendLogError(failure)), [dispatch, failure])
  useRouteEvent('didFocus', () => statusBar.setStyle('dark-content'))

  return (
    <View style={style.page}>
      <Header
        headerLeft={<IconButton testID="back" name="chevron-left" size="xs" noGutter noBackground onPress={goBack} />}
      />
      <View role="alert" style={style.notice}>
        <Text role="heading" type="headline" align="center" numberOfLines={0} style={style.title}>
          {intl.formatMessage({ id: 'app.unavailable' })}
        </Text>
        <Text type="callout" color="dark-light" align="center" numberOfLines={0}>
          {intl.formatMessage({ id: 'app.unavailable.message' })}
        </Text>
      </View>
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
      paddingBottom: Header.HEIGHT,
    },
    title: { paddingBottom: spacings.sm },
  })

const ErrorBoundaryBody = inject(DErrorBoundaryBody, styles)
