/*
 * Starts the opening of an account: lists the conditions as consents, and lets the customer go on
 * to the terms once each is ticked. The texts come from the store, while the ticks are local and
 * matched to them by position. On submit it settles the plan of the flow, which is whether there
 * is a map and how many steps there are at most, and gives it both to its own route and to the
 * next.
 */
import { useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import LogoWordmark from '@/icons/LogoWordmark'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { files } from '@/platform/files'
import { useAppSelector } from '@/reducers/hooks'
import { useBankName } from '@/reducers/useBankName'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Fields from '@/ui/form/Fields'
import StepForm from '@/ui/form/StepForm'
import Header from '@/ui/screen/Header'
import { Consent } from './Consent'

/** Lies under all the steps, and so lives exactly as long as the flow. */
export default function DOpenAccountConditions() {
  const intl = useIntl()
  const bank = useBankName()
  const { navigate, goBack, setParams } = useNavigation<'OpenAccountConditions'>()
  const params = useParams<'OpenAccountConditions'>()
  const conditions = useAppSelector(state => state.openAccount.conditions)
  // A configuration without features, or without this one, counts as no map.
  const hasMap = useAppSelector(state => Boolean(state.system.config.features?.openBankAccountCounterSelection))
  // One tick for each condition, counted at the first render only, so the conditions must be in
  // the store by then. Three texts give three times false. No texts give an empty array, which
  // contains no false and so leaves the submit button enabled.
  const [ticks, setTicks] = useState(() => conditions.map(() => false))
  usePreload('OpenAccountTerms')

  // Does nothing on mount. The function is returned and not called, which makes it the cleanup
  // that runs when this screen unmounts at the end of the flow.
  useEffect(() => files.removeCopies, [])

  function begin() {
    // The route's own parameters are spread last and win. So a plan that was once set stays: a
    // customer who comes back and begins again keeps `maxSteps` at 5, even if the feature has been
    // switched off meanwhile.
    const plan = { hasMap, maxSteps: hasMap ? 5 : 4, ...params }
    // Stored on this route before leaving it, so that the next `begin` finds the plan in `params`.
    setParams(plan)
    navigate('OpenAccountTerms', plan)
  }

  // A change to one consent builds a new array with only that position replaced. The same text may
  // come twice, so the position and not the text tells the consents apart.
  return (
    <>
      <Header
        headerLeft={<Header.Title>{intl.formatMessage({ id: 'openAccount.title' })}</Header.Title>}
        headerRight={<Header.Action testID="back" title={intl.formatMessage({ id: 'app.cancel' })} onPress={goBack} />}
      />
      <StepForm initialValues={{}} disableSubmit={ticks.includes(false)} onSubmit={begin}>
        <Fields>
          <LogoWordmark fill="primary" width={scale.horizontal(140)} height={scale.vertical(40)} />
          <Text role="heading" type="bodybold" numberOfLines={0} style={styles.apart}>
            {intl.formatMessage({ id: 'openAccount.conditions.header' })}
          </Text>
          <View>
            {conditions.map((text, index) => (
              <Consent
                // biome-ignore lint/suspicious/noArrayIndexKey: a condition is only a text, and may come twice
                key={index}
                testID={`condition-${index}`}
                text={text}
                isGiven={Boolean(ticks[index])}
                onChange={isGiven => setTicks(ticks.map((tick, place) => (place === index ? isGiven : tick)))}
              />
            ))}
          </View>
          <Text type="caption" color="dark-light-solid" numberOfLines={0} style={styles.apart}>
            {intl.formatMessage({ id: 'openAccount.conditions' }, { bank })}
          </Text>
          <Button type="link" testID="agencies" onPress={() => navigate('Maps')} style={styles.link}>
            {intl.formatMessage({ id: 'openAccount.agencies' }, { bank })}
          </Button>
        </Fields>
      </StepForm>
    </>
  )
}

const styles = StyleSheet.create({ apart: { marginTop: spacings.sm }, link: { alignSelf: 'flex-start' } })
