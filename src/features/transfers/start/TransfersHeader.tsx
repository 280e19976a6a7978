/*
 * Draws the header of the transfers start screen on a gradient, with a button that opens the
 * consultation of scheduled transfers. The button sits inside a feature toggle for
 * scheduledTransfers. Title and button share one ink, chosen by the contrast flag or else taken
 * from the theme.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { useNavigation } from '@/navigation/hooks'
import { inject, type Themed } from '@/theme/inject'
import FeatureToggle from '@/ui/base/FeatureToggle'
import LinearGradient from '@/ui/base/LinearGradient'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = { contrast?: boolean; backgroundComponent?: ReactNode }

export function DTransfersHeader({ contrast, backgroundComponent, theme }: Themed<Props>) {
  const intl = useIntl()
  const { navigate } = useNavigation()
  // One colour for both, so that title and icon cannot differ on the same background; contrast
  // overrides the theme.
  const ink = contrast ? 'dark' : theme.inkOnGradient

  return (
    <LinearGradient backgroundComponent={backgroundComponent}>
      <Header
        headerMiddle={<Header.Title color={ink}>{intl.formatMessage({ id: 'transfers.title' })}</Header.Title>}
        headerRight={
          <FeatureToggle featureKey="scheduledTransfers">
            <IconButton
              testID="schedules"
              name="schedule"
              color={ink}
              noBackground
              noGutter
              aria-label={intl.formatMessage({ id: 'transfers.scheduled.title' })}
              onPress={() => navigate('TransfersScheduledQuery')}
            />
          </FeatureToggle>
        }
      />
    </LinearGradient>
  )
}
DTransfersHeader.displayName = 'TransfersHeader'

export default inject(DTransfersHeader)
