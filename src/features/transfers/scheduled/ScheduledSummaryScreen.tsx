import { useIntl } from 'react-intl'
import Summary from '@/features/orders/transaction/summary/Summary'
import { useConfirm } from '@/features/orders/transaction/summary/useConfirm'
import { useNavigation, useParams } from '@/navigation/hooks'
import Banner from '@/ui/base/Banner'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'
import DTransfersScheduledDetails from './ScheduledDetails'

const transparent = { backgroundColor: 'transparent' }

export default function DTransfersScheduledSummary() {
  const intl = useIntl()
  const { goBack } = useNavigation()
  const transfer = useParams<'TransfersScheduledSummary'>()
  const onConfirm = useConfirm()

  return (
    <>
      <Header
        headerLeft={
          <IconButton testID="back" name="chevron-left" size="sm" color="dark" noBackground noGutter onPress={goBack} />
        }
        headerMiddle={<Header.Title>{intl.formatMessage({ id: 'transfers.scheduled.delete.title' })}</Header.Title>}
      />
      <Summary
        DetailsComponent={
          <Banner style={transparent}>
            <DTransfersScheduledDetails transfer={transfer} />
          </Banner>
        }
        onSubmit={onConfirm}
      />
    </>
  )
}
