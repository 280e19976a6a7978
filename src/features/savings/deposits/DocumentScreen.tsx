import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useDocument } from '@/features/documents/useDocument'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { todayAtEarliest } from '@/ui/dates/days'
import { useToday } from '@/ui/dates/useToday'
import CheckBox from '@/ui/form/CheckBox'
import Step from '@/ui/form/Step'
import { createTermAccount, getTermAccountConditions } from './actions'
import { STEPS } from './steps'
import { clearSavingsProductsFIN } from './types'

export default function DRequestSavingsStepTwo() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const open = useDocument()
  const { amount, account, productId, component, days, initialDate, interestCurrentAccount } =
    useParams<'RequestSavingStepTwo'>()
  // Not among the form's values, which outlive a step back: both hold for the deposit as it stands now, and no other.
  // Over midnight it becomes one of the new day.
  const [receivedFor, setReceivedFor] = useState('')
  const [acceptedFor, setAcceptedFor] = useState('')
  useToday()
  const startDate = todayAtEarliest(initialDate)
  usePreload('RequestSavingSummary', 'RequestSavingStatus')

  const terms = { amount, days, initialDate: startDate }
  const ids = { currentAccount: account.number, product: productId }

  async function openFIN() {
    const request = getTermAccountConditions({ ...terms, ...ids, productComponent: component.id })
    const fileName = `${intl.formatMessage({ id: 'requestSavings.form.FIN' })} - ${component.name}`
    if (await open(request, { fileName, isDownload: true })) setReceivedFor(startDate)
    dispatch(clearSavingsProductsFIN())
  }

  function submit() {
    const shown = { ...terms, currentAccount: account, component: component.name, interestCurrentAccount }
    const body = {
      ...shown,
      ...ids,
      currency: account.currency,
      component: component.id,
      interestCurrentAccount: interestCurrentAccount.number,
    }
    return dispatch(
      createTermAccount(body, {
        summary: { routeName: 'RequestSavingSummary', params: shown },
        status: { routeName: 'RequestSavingStatus', params: body },
      }),
    )
  }

  return (
    <Step
      title={component.name}
      step={3}
      maxSteps={STEPS}
      initialValues={{}}
      submitTestID="continue"
      disableSubmit={!(receivedFor === startDate && acceptedFor === startDate)}
      onSubmit={submit}
    >
      <View style={styles.page}>
        <Text type="callout" numberOfLines={0}>
          {intl.formatMessage({ id: 'requestSavings.form.FIN.paragraph1' })}
          {'\n\n'}
          {intl.formatMessage({ id: 'requestSavings.form.FIN.paragraph2' })}
        </Text>
        <Button type="link" testID="openFIN" iconLeft="arrow-to-bottom" onPress={openFIN}>
          {intl.formatMessage({ id: 'requestSavings.form.downloadFIN' })}
        </Button>
        <CheckBox
          testID="termsAndConditions"
          active={acceptedFor === startDate}
          onPress={isActive => setAcceptedFor(isActive ? startDate : '')}
          style={styles.terms}
        >
          <Text color="dark-light-solid" numberOfLines={0}>
            {intl.formatMessage({ id: 'app.form.termsAndConditions' })}
          </Text>
        </CheckBox>
      </View>
    </Step>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, rowGap: spacings.md, padding: spacings.md },
  terms: { marginTop: 'auto' },
})
