/*
 * Takes a new phone number in two parts, a country from a picker and the digits typed, and sends
 * them joined as one string. The number held now is shown as it stands, and also decides which
 * country is preselected. The countries are read from the store and not requested here; while
 * there are none, both the picker and the button are disabled.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { object, string } from 'yup'
import type { CountryCode } from '@/api/records/configuration'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import Picker from '@/ui/form/Picker'
import StepForm from '@/ui/form/StepForm'
import { validationMessages } from '@/utils/validationMessages'
import { numeric } from '@/utils/validators'
import SettingsHeader from '../SettingsHeader'
import { DSettingsRow } from '../SettingsRow'
import { changeDetail } from './changeDetail'
import { onlyField } from './onlyField'
import { joinPhone, splitPhone } from './phone'

/**
 * A country without a name reads as its code alone: code "44" gives "+44", and with a name "+44
 * (Reino Unido)".
 */
const describe = ({ code, country }: CountryCode) => (country ? `+${code} (${country})` : `+${code}`)

export default function DSettingsProfilePhone() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const current = useAppSelector(state => state.profiles.details.phone)
  const countries = useAppSelector(state => state.countries)
  const [chosen, choose] = useState<CountryCode>()
  // Worked out on each render and not kept as initial state, so countries that arrive late still
  // select one. The customer's choice wins, then the first country with the code of the current
  // number, then the first of the list: " 44 700000000" selects code "44", while a code that is
  // not listed, or no phone at all, falls to the first. An empty list leaves it undefined.
  const selectedCountry = chosen ?? countries.find(({ code }) => code === splitPhone(current).code) ?? countries[0]
  const messages = validationMessages(intl)
  const countryLabel = intl.formatMessage({ id: 'location.country' })

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.profile.phone' })} onBackPress={goBack} />
      <StepForm
        initialValues={{ phone: '' }}
        validationSchema={object({ phone: string().matches(numeric, messages.number()).required(messages.required()) })}
        buttonLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        disableSubmit={!selectedCountry}
        onSubmit={({ phone }) =>
          selectedCountry && dispatch(changeDetail('phone', joinPhone(selectedCountry.code, phone)))
        }
      >
        <DSettingsRow
          testID="currentPhone"
          label={intl.formatMessage({ id: 'settings.profile.phone' })}
          value={current}
        />
        <Picker
          testID="country"
          label={countryLabel}
          data={countries.map(country => ({ label: describe(country), value: country }))}
          value={selectedCountry}
          disabled={!selectedCountry}
          onValueChange={choose}
        >
          <DSettingsRow
            testID="selectedCountry"
            label={countryLabel}
            value={selectedCountry && describe(selectedCountry)}
            arrow
            last
          />
        </Picker>
        <Fields>
          <InputField
            name="phone"
            label={intl.formatMessage({ id: 'settings.profile.newPhone' })}
            keyboardType="numeric"
            maxLength={17}
            {...onlyField}
          />
        </Fields>
      </StepForm>
    </>
  )
}
