// The transaction kit as one record. Importing this loads it all, so a screen takes each part from its own file.
import StepIndicator from '@/ui/progress/TransactionStepIndicator'
import ActionBar from './status/StatusActionBar'
import Details from './status/StatusDetails'
import Header from './status/StatusHeader'
import Result from './status/StatusResult'
import Wrapper from './status/StatusWrapper'
import { withTransaction } from './summary/withTransaction'

export const Transaction = { StepIndicator, Status: { Header, Result, Details, ActionBar, Wrapper }, withTransaction }
