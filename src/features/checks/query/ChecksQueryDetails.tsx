import { useState } from 'react'
import { useIntl } from 'react-intl'
import { FlatList, View } from 'react-native'
import { object, string } from 'yup'
import type { CheckLot } from '@/api/records/checks'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { useAppDispatch } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Alert, { type AlertProps } from '@/ui/dialogs/Alert'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import Modal from '@/ui/layers/Modal'
import { writtenDate } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import { cancelChecks } from '../actions'
import { isLot, renderLotRange } from '../checkNumbers'
import type { CheckAccount } from '../params'
import Lock from './Lock'

type Props = { check: CheckLot; account: CheckAccount; onModalHide: () => void }

/** The panel of an entry, from which all its cheques are cancelled, or one of them. It opens as it is mounted. */
export default function DChecksQueryDetailsContainer({ check, account, onModalHide }: Props) {
  const dispatch = useAppDispatch()
  const [isOpen, setOpen] = useState(true)
  const [checkNumber, setCheckNumber] = useState(check.number)
  const [question, setQuestion] = useState<'asked' | 'accepted'>()
  const close = () => setOpen(false)

  function askForMotive(numbers: string[]) {
    setCheckNumber(numbers)
    setQuestion('asked')
  }

  function cancel(motive: string) {
    setQuestion('accepted')
    const [firstCheck = ''] = checkNumber
    const lastCheck = checkNumber.at(-1) ?? firstCheck
    const params = { checkNumber, account, checkType: check.typeDescription, motive }
    dispatch(
      cancelChecks(
        { motive, accountNumber: account.number, currency: check.currency || account.currency, firstCheck, lastCheck },
        {
          summary: { routeName: 'ChecksSummaryCancel', params },
          status: { routeName: 'ChecksStatusCancel', params: { checkNumber } },
        },
      ),
    )
  }

  return (
    <Modal
      modalVisible={isOpen}
      onModalClose={close}
      onModalHide={onModalHide}
      aria-label={check.typeDescription || renderLotRange(check.number)}
    >
      <Modal.Header label={check.typeDescription} onModalClose={close} />
      <FlatList
        contentContainerStyle={styles.page}
        ListHeaderComponent={<DChecksQueryModalDetailsBody check={check} onCancel={() => askForMotive(check.number)} />}
        data={isLot(check.number) && !check.blocked ? check.number : []}
        keyExtractor={number => number}
        renderItem={({ item }) => <SingleCheck number={item} onCancel={() => askForMotive([item])} />}
      />
      <DChecksCancelMotiveAlert
        checkNumber={checkNumber}
        isVisible={question === 'asked'}
        onAccept={cancel}
        onDismiss={() => setQuestion(undefined)}
        onModalHide={() => question === 'accepted' && close()}
      />
    </Modal>
  )
}

function DChecksQueryModalDetailsBody({ check, onCancel }: { check: CheckLot; onCancel: () => void }) {
  const intl = useIntl()
  const lot = isLot(check.number)

  return (
    <View style={styles.body}>
      <RecapColumns>
        <FormGroup label={intl.formatMessage({ id: lot ? 'checks.query.lot' : 'checks.query.check' })}>
          <View style={styles.line}>
            <Text type="headline" numberOfLines={0} style={styles.range}>
              {renderLotRange(check.number)}
            </Text>
            {check.blocked && <Lock />}
          </View>
        </FormGroup>
        <FormGroup label={intl.formatMessage({ id: 'checks.query.details.currency' })} alignLabel="right">
          <View style={styles.end}>
            <CurrencyBadge label={check.currency} />
          </View>
        </FormGroup>
      </RecapColumns>
      <RecapColumns>
        <TextGroup
          label={intl.formatMessage({ id: 'checks.query.details.emissionDate' })}
          value={writtenDate(check.emission, intl)}
        />
        <TextGroup label={intl.formatMessage({ id: 'checks.query.validity' })} value={check.validity} align="right" />
      </RecapColumns>
      {!check.blocked && (
        <PermissionGate.Toggle permissions={['cancelChecks']}>
          <Button type="outline" testID="cancelChecks" onPress={onCancel}>
            {intl.formatMessage({ id: `checks.query.details.${lot ? 'cancelLot' : 'cancelSingleCheck'}` })}
          </Button>
        </PermissionGate.Toggle>
      )}
    </View>
  )
}

function SingleCheck({ number, onCancel }: { number: string; onCancel: () => void }) {
  const intl = useIntl()
  return (
    <>
      <Divider />
      <View style={styles.single}>
        <TextGroup label={intl.formatMessage({ id: 'checks.query.check' })} value={number} last />
        <PermissionGate.Toggle permissions={['cancelChecks']}>
          <Button
            type="outline"
            testID="cancelSingle"
            aria-label={`${intl.formatMessage({ id: 'checks.query.details.cancelCheck' })} ${number}`}
            onPress={onCancel}
            style={styles.cancelSingle}
          >
            {intl.formatMessage({ id: 'checks.query.details.cancelSingleCheck' })}
          </Button>
        </PermissionGate.Toggle>
      </View>
    </>
  )
}

type MotiveProps = { checkNumber: string[] } & Pick<AlertProps, 'isVisible' | 'onAccept' | 'onDismiss' | 'onModalHide'>

function DChecksCancelMotiveAlert({ checkNumber, ...alert }: MotiveProps) {
  const intl = useIntl()
  return (
    <Alert
      {...alert}
      title={intl.formatMessage({ id: `checks.cancel.${isLot(checkNumber) ? 'lot' : 'single'}.header` })}
      description={`${renderLotRange(checkNumber)}\n${intl.formatMessage({ id: 'checks.cancel.insertMotive' })}`}
      hasInput
      textInputProps={{ placeholder: intl.formatMessage({ id: 'checks.cancel.motive' }), maxLength: 40 }}
      validationSchema={({ fieldName }) =>
        object({ [fieldName]: string().required(validationMessages(intl).required()) })
      }
      hasCancel
      acceptLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
    />
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacings.md },
  body: { rowGap: spacings.xs, marginBottom: spacings.md },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  range: { flexShrink: 1 },
  end: { alignItems: 'flex-end' },
  single: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: spacings.sm },
  cancelSingle: { paddingHorizontal: spacings.md },
})
