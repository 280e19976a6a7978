import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { OperationLink } from '@/api/requestAction'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import { formatAmount } from '@/utils/formatters'
import type { Details } from '../types'

type Props = {
  /** Empty until they have arrived. */
  details: Partial<Details>
  showReport?: boolean
  onReportPress: (link: OperationLink) => void
}

export function DMovementsModalDetailsBody({ details, showReport, onReportPress }: Props) {
  const intl = useIntl()
  const { description, fromTo, beneficiary, amount, estimatedBalance, report } = details
  const label = (id: MessageId) => intl.formatMessage({ id })
  // What the bank's answer leaves out is not still to come.
  const onReady = Object.keys(details).length > 0 || undefined

  return (
    <ScrollView bounces={false} contentContainerStyle={styles.body}>
      <Text type="callout" numberOfLines={0} placeholder={{ onReady }}>
        {description}
      </Text>
      {fromTo ? (
        <FormGroup last label={label(Number(amount) < 0 ? 'movement.details.payee' : 'movement.details.payer')}>
          <View style={styles.row}>
            {beneficiary && <Avatar image={beneficiary.image} letter={fromTo[0]} />}
            <Text type="callout" numberOfLines={2} style={styles.name}>
              {fromTo}
            </Text>
          </View>
        </FormGroup>
      ) : null}
      <RecapColumns>
        <FormGroup last label={label('movement.details.amount')}>
          <Text type="headline" color={Number(amount) > 0 ? 'success' : 'dark'} placeholder={{ onReady, width: '60%' }}>
            {formatAmount(amount, intl)}
          </Text>
        </FormGroup>
        <FormGroup last label={label('movement.details.balance')} alignLabel="right">
          <Text type="callout" align="right" placeholder={{ onReady }}>
            {formatAmount(estimatedBalance, intl)}
          </Text>
        </FormGroup>
      </RecapColumns>
      <MovementTokens {...details} />
      {showReport && (
        <Button type="link" testID="showReport" disabled={!report} onPress={() => report && onReportPress(report)}>
          {label('movement.details.report')}
        </Button>
      )}
    </ScrollView>
  )
}
DMovementsModalDetailsBody.displayName = 'Movements.Modal.Details.Body'

/** The codes that a purchase of prepaid electricity, or a top-up, has brought. */
function MovementTokens({ netvend, topup }: Pick<Details, 'netvend' | 'topup'>) {
  const intl = useIntl()
  const tokens = netvend ? netvend.response?.tokens : topup?.response && [topup.response]
  if (!tokens) return null

  return (
    <FormGroup last label={intl.formatMessage({ id: netvend ? 'movements.netvend.token' : 'movements.topup.token' })}>
      {tokens.map(({ token }) => (
        <Text key={token} type="callout" numberOfLines={0}>
          {token}
        </Text>
      ))}
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  body: { rowGap: spacings.md, paddingHorizontal: spacings.md, paddingBottom: spacings.md },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  name: { flex: 1 },
})

export default DMovementsModalDetailsBody
