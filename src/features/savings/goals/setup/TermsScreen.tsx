/*
 * Presents the savings terms as step 2 and lets the customer continue only while the box is
 * ticked. The account arrives in the route's params: its number selects and names the conditions
 * document, and goes on with the currency to SavingsStepZero.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useDocument } from '@/features/documents/useDocument'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import CheckBox from '@/ui/form/CheckBox'
import Step from '@/ui/form/Step'
import { getSavingsConditions } from '../actions'
import { FIRST_GOAL_STEPS } from '../create/steps'
import { clearSavingsConditions } from '../types'

export default function DSavingsSetupStepTwoContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const open = useDocument()
  const { navigate } = useNavigation()
  // The step before passes the whole account, so the number is renamed here to match the
  // accountNumber param of the next route.
  const { number: accountNumber, currency } = useParams<'SavingsSetupStepTwo'>().account
  usePreload('SavingsStepZero')

  // The conditions stay in the store until they have been opened, so the clear has to wait for
  // open to settle. If open rejects, the dispatch is not reached.
  async function openConditions() {
    await open(getSavingsConditions(accountNumber), { fileName: accountNumber, isDownload: true })
    dispatch(clearSavingsConditions())
  }

  // hasReadContent starts as false, which keeps the submit button disabled until the checkbox sets
  // it to true; unticking disables it again.
  return (
    <Step
      title={intl.formatMessage({ id: 'savings.title' })}
      step={2}
      maxSteps={FIRST_GOAL_STEPS}
      initialValues={{ hasReadContent: false }}
      basedOn={accountNumber}
      submitTestID="continue"
      disableSubmit={({ hasReadContent }) => !hasReadContent}
      onSubmit={() => navigate('SavingsStepZero', { accountNumber, currency, setupCompleted: false })}
    >
      {({ values, setFieldValue }) => (
        <View style={styles.page}>
          <Text type="callout" numberOfLines={0}>
            {intl.formatMessage({ id: 'savings.terms' })}
          </Text>
          <Button type="link" testID="openFIN" iconLeft="arrow-to-bottom" onPress={openConditions}>
            {intl.formatMessage({ id: 'savings.fin.link' })}
          </Button>
          <CheckBox
            testID="hasReadContent"
            label={intl.formatMessage({ id: 'app.form.termsAndConditions' })}
            active={values.hasReadContent}
            onPress={active => setFieldValue('hasReadContent', active)}
            style={styles.terms}
          />
        </View>
      )}
    </Step>
  )
}

/**
 * The page grows into spare height and the auto margin takes up what is left above the checkbox,
 * which puts it at the bottom. With a long text nothing is left over, and it simply follows the
 * link.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, rowGap: spacings.md, padding: spacings.md },
  terms: { marginTop: 'auto' },
})
