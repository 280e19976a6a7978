import { BankHeader } from './BankHeader'
import { BankInformationsTabs } from './BankInformationsTabs'

export default function DBankInformations() {
  return (
    <>
      <BankHeader />
      <BankInformationsTabs />
    </>
  )
}
