import { useIntl } from 'react-intl'
import Modal from '@/ui/layers/Modal'
import { DatePanelButton } from './DatePanel'
import SchedulePeriod, { type SchedulePeriodProps } from './SchedulePeriod'
import type { Schedule } from './schedule'

type Props = Omit<SchedulePeriodProps, 'renderButton'> & {
  headerTitle: string
  isModalVisible: boolean
  onModalClose?: () => void
  onModalHide?: () => void
  onScheduleClick?: (schedule: Schedule) => void
}

export function DScheduleModal({
  headerTitle,
  isModalVisible,
  onModalClose,
  onModalHide,
  onScheduleClick,
  ...picker
}: Props) {
  const intl = useIntl()

  function confirm(schedule: Schedule) {
    onScheduleClick?.(schedule)
    onModalClose?.()
  }

  return (
    <Modal
      isMereChoice
      modalVisible={isModalVisible}
      onModalClose={onModalClose}
      onModalHide={onModalHide}
      aria-label={headerTitle}
    >
      <Modal.Header label={headerTitle.toUpperCase()} onModalClose={() => onModalClose?.()} />
      <SchedulePeriod
        {...picker}
        renderButton={getSchedule => (
          <DatePanelButton testID="scheduleTransfer" onPress={() => confirm(getSchedule())}>
            {intl.formatMessage({ id: 'form.schedule' })}
          </DatePanelButton>
        )}
      />
    </Modal>
  )
}
DScheduleModal.displayName = 'Form.ScheduleModal'

export default DScheduleModal
