import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  onPress: () => void
  /** On the calendar, where the button closes it. */
  isFilter?: boolean
  /** Whether the calendar is on offer. */
  isFilterVisible?: boolean
  contrast?: boolean
}

export function DScheduledPaymentHeader({ onPress, isFilter, isFilterVisible, contrast, theme }: Themed<Props>) {
  const intl = useIntl()
  const color = contrast ? 'dark' : theme.inkOnGradient
  const button = { color, onPress, noBackground: true, noGutter: true } as const
  const calendar = intl.formatMessage({ id: 'paymentSchedule.calendar' })

  return (
    <Header
      headerLeft={<Header.Title color={color}>{intl.formatMessage({ id: 'paymentSchedule.title' })}</Header.Title>}
      headerRight={
        isFilter ? (
          <IconButton {...button} testID="close" name="cross" size="xs" />
        ) : (
          isFilterVisible && <IconButton {...button} testID="search" name="schedule" size="md" aria-label={calendar} />
        )
      }
    />
  )
}
DScheduledPaymentHeader.displayName = 'PaymentScheduleHeader'

export default inject(DScheduledPaymentHeader)
