/*
 * Shows the spinner in its own colours and in three given ones, and the empty state with and
 * without icon and link.
 */
import EmptyState from '@/ui/EmptyState'
import LoaderIndicator from '@/ui/LoaderIndicator'
import Specimen from '../Specimen'

/**
 * A default export, as React's `lazy` expects of a module. The link's handler is empty, so a press
 * on it leads nowhere.
 */
export default function Feedback() {
  return (
    <>
      <Specimen label="Spinner" row>
        <LoaderIndicator />
        <LoaderIndicator outerBarColor="success" middleBarColor="primary-light" innerBarColor="warning" />
      </Specimen>
      <Specimen label="Empty state with icon and link" flush style={{ height: 320 }}>
        <EmptyState icon="current-accounts" titleId="app.unavailable" messageId="app.unavailable.message">
          <EmptyState.Link linkId="app.back" onPress={() => {}} />
        </EmptyState>
      </Specimen>
      <Specimen label="Empty state" flush style={{ height: 140 }}>
        <EmptyState titleId="app.unavailable" messageId="app.unavailable.message" />
      </Specimen>
    </>
  )
}
