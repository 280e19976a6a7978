/*
 * Draws the parts of the order status screen one by one, without a navigator, followed by the
 * fingerprint form and its prompt. The same `rows` fill the success and the pending details. The
 * unknown outcome is not a prop of `StatusResult`: it is supplied through `ParamsContext`, in
 * place of a route's params.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import FingerprintForm from '@/features/access/fingerprint/FingerprintForm'
import Prompt from '@/features/access/fingerprint/Prompt'
import StatusActionBar from '@/features/orders/transaction/status/StatusActionBar'
import StatusDetails from '@/features/orders/transaction/status/StatusDetails'
import StatusResult from '@/features/orders/transaction/status/StatusResult'
import StatusWrapper from '@/features/orders/transaction/status/StatusWrapper'
import { ParamsContext } from '@/navigation/contexts'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Specimen from '../Specimen'

const rows = [
  { label: 'Operation number', value: '20 417 553' },
  { label: 'Beneficiary', value: 'Cooperativa Agrícola de Santa Marta de Penaguião' },
]

export default function Status() {
  const intl = useIntl()
  // Set when `FingerprintForm` calls `read`, and cleared only by the prompt's cancel: no reading
  // is ever completed here.
  const [reading, setReading] = useState(false)
  // Made during the render because the text needs `intl`. The flag and the message id are the ones
  // `localise` works with when the outcome of a request is not known.
  const error = { unknownOutcome: true, message: intl.formatMessage({ id: 'error.unknownOutcome' }) }

  return (
    <>
      <Specimen label="Success" flush style={{ height: 460 }}>
        <StatusWrapper
          result={<StatusResult status="success" message="Transferência" />}
          details={<StatusDetails status="success" details={rows} />}
          actionBar={
            <StatusActionBar>
              <IconButton testID="share" name="share" label="Share" onPress={() => {}} />
            </StatusActionBar>
          }
        />
      </Specimen>
      <Specimen label="Pending, with sections">
        <StatusResult status="pending" message="Transferência" />
        <StatusDetails
          status="pending"
          collapsible
          details={{
            sections: rows,
            header: ({ label }) => <Text type="callout">{label}</Text>,
            // `details` takes a list, so each section wraps its own row in an array of one.
            content: row => <StatusDetails status="pending" details={[row]} />,
          }}
        />
      </Specimen>
      <Specimen label="Outcome unknown">
        <ParamsContext value={{ error }}>
          <StatusResult status="error" message="Transferência" />
        </ParamsContext>
      </Specimen>
      <Specimen label="Fingerprint" flush>
        <FingerprintForm read={() => setReading(true)} />
        <Prompt visible={reading} description="Use your fingerprint to log in" onCancel={() => setReading(false)} />
      </Specimen>
    </>
  )
}
