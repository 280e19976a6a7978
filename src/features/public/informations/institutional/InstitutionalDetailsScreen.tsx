import { ScrollView } from 'react-native'
import { useParams } from '@/navigation/hooks'
import { BankHeader } from '../BankHeader'
import { DInstitutionalLink } from './InstitutionalLink'
import { InstitutionalPage } from './InstitutionalPage'

export default function DInstitutionalDetails() {
  const { data, site } = useParams<'InstitutionalDetails'>()
  return (
    <>
      <BankHeader />
      <ScrollView>
        <InstitutionalPage page={data} />
        <DInstitutionalLink site={site} />
      </ScrollView>
    </>
  )
}
