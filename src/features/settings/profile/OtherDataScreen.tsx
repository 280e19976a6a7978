import { useIntl } from 'react-intl'
import { useAppSelector } from '@/reducers/hooks'
import { formatDay } from '@/utils/formatters'
import { DetailsView } from './DetailsView'
import { formatAddress, joinKnown } from './formatDetails'

export default function DSettingsProfileOtherData() {
  const intl = useIntl()
  const details = useAppSelector(state => state.profiles.details)
  const { zipCode, zipCodeCity, constitutionDate } = details

  const inThousands = (value?: number, currency?: string) =>
    value ? joinKnown([intl.formatNumber(value / 1000, { minimumFractionDigits: 3 }), currency], ' ') : undefined
  const capital = inThousands(details.shareCapitalValue, details.shareCapitalCurrency)
  const turnover = inThousands(details.billingVolumeValue, details.billingVolumeCurrency)

  return (
    <DetailsView
      titleId="settings.profile.otherData"
      data={[
        { labelId: 'settings.profile.address', value: formatAddress(details) },
        { labelId: 'settings.profile.zipcode', value: zipCode && joinKnown([zipCode, zipCodeCity], ' - ') },
        {
          labelId: 'settings.profile.constitutionDate',
          value: formatDay(constitutionDate, intl),
          mayBeBlank: constitutionDate !== '',
        },
        { labelId: 'settings.profile.headquartersOrDomicile', value: details.headquartersOrDomicile },
        { labelId: 'settings.profile.companyType', value: details.companyTypeDescription },
        { labelId: 'settings.profile.capital', value: capital },
        {
          labelId: 'settings.profile.billingVolume',
          value: turnover && joinKnown([turnover, details.billingVolumeYear], ' / '),
        },
        { labelId: 'settings.profile.registrationNumber', value: details.registrationNumber },
        { labelId: 'settings.profile.conservatory', value: details.conservatory },
        { labelId: 'settings.profile.officialPublicationNumber', value: details.officialPublicationNumber },
        { labelId: 'settings.profile.residence', value: details.residenceCodeDescription },
        { labelId: 'settings.profile.sector', value: details.sectorCodeDescription },
        { labelId: 'settings.profile.country', value: details.countryCodeDescription },
        { labelId: 'settings.profile.bondWithOtherCompanies', value: details.bondWithOtherCompaniesDescription },
        { labelId: 'settings.profile.firstEconomicActivity', value: details.firstEconomicActivityDescription },
        { labelId: 'settings.profile.secondEconomicActivity', value: details.secondEconomicActivityDescription },
      ]}
    />
  )
}
