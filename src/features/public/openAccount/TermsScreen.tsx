/*
 * Has the applicant download the data protection document and agree to it before the personal data
 * are asked for. The document passes through the store: download requests it, Report is given its
 * content, and dismissing the report clears it again. The two conditions for going on are kept in
 * the screen's own state, so clearing the document does not undo them.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import Report from '@/features/documents/Report'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { alertProblem } from '@/reducers/alertProblem'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useBankName } from '@/reducers/useBankName'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Fields from '@/ui/form/Fields'
import Step from '@/ui/form/Step'
import { useAttempt } from '@/ui/screen/useAttempt'
import { clearOpenAccountGPRD, getOpenAccountGPRD } from './actions'
import { Consent } from './Consent'
import { useStepHeader } from './useStepHeader'

export default function DOpenAccountTerms() {
  const intl = useIntl()
  const bank = useBankName()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const params = useParams<'OpenAccountTerms'>()
  const gprd = useAppSelector(state => state.openAccount.gprd)
  // Both flags start as false whenever the screen is mounted, so an earlier visit counts for
  // nothing.
  const [hasConsented, setConsented] = useState(false)
  const [hasDownloaded, setDownloaded] = useState(false)
  usePreload('OpenAccountStepOne')

  const unread = intl.formatMessage({ id: 'openAccount.gprd.unread' })
  const forget = () => dispatch(clearOpenAccountGPRD())

  async function download() {
    // A document that came after an earlier visit had ended would keep this one from opening.
    forget()
    // Content marks the document as downloaded, and an outcome without content raises the alert.
    // If attempt gives no outcome at all, neither happens here. The flag is not taken back, so a
    // later download that fails leaves an earlier success standing.
    const outcome = await attempt(dispatch(getOpenAccountGPRD()))
    if (outcome?.value?.content) setDownloaded(true)
    else if (outcome) dispatch(alertProblem('error.document'))
  }

  // The two flags may be set in either order. The warning appears just when the consent is ticked
  // and the download is still to come, as the disabled button alone would not tell why. The plan
  // in params goes on to the next step unchanged.
  return (
    <Step
      {...useStepHeader('terms')}
      initialValues={{}}
      disableSubmit={!hasConsented || !hasDownloaded}
      onSubmit={() => navigate('OpenAccountStepOne', params)}
    >
      <Fields>
        <Button type="lighter" testID="gprdLink" iconTop="arrow-to-bottom" onPress={download} style={styles.link}>
          {intl.formatMessage({ id: 'openAccount.gprd.link' }, { bank })}
        </Button>
        <Report isDownload report={gprd.content} fileName={gprd.fileName} onDismiss={forget} />
        <Consent
          testID="consent"
          text={intl.formatMessage({ id: 'openAccount.gprd.conditions' }, { bank })}
          isGiven={hasConsented}
          onChange={setConsented}
        />
        {hasConsented && !hasDownloaded && (
          <Announcement role="alert" says={unread}>
            <Text type="caption" color="primary" numberOfLines={0}>
              {unread}
            </Text>
          </Announcement>
        )}
      </Fields>
    </Step>
  )
}

const styles = StyleSheet.create({ link: { marginVertical: spacings.sm, borderRadius: spacings.xs } })
