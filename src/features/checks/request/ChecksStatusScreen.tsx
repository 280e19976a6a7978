/*
 * Renders ChecksStatus with the message id for a request's result.
 */
import ChecksStatus from '../ChecksStatus'

export default function DChecksStatusContainer() {
  return <ChecksStatus messageId="checks.request.result" />
}
