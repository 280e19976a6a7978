import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useBalance } from '@/features/accounts/useBalance'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Picker from '@/ui/form/Picker'
import StepForm from '@/ui/form/StepForm'
import TextGroup from '@/ui/form/TextGroup'
import { useChoice } from '@/ui/lists/useChoice'
import { maskAccount, shortenCurrencyValue } from '@/utils/formatters'
import { requestChecks } from '../actions'
import { DChecksRequestHeader } from '../OrderHeader'
import type { CheckAccount } from '../params'
import { getInformations } from '../selectors'
import ChecksRequestCounter from './ChecksRequestCounter'

export default function DChecksRequestContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { account } = useParams<'ChecksRequest'>()
  const { checkTypes, branches } = useAppSelector(state => getInformations(state, account.number))

  const [checkType, chooseType] = useChoice(checkTypes.map(({ type }) => type))
  const [branchCode, chooseBranch] = useChoice(branches.map(({ code }) => code))
  const [numberOfLots, setNumberOfLots] = useState(1)
  const chosenType = checkTypes.find(({ type }) => type === checkType)
  const branch = branches.find(({ code }) => code === branchCode)

  function submit() {
    if (!checkType || !branch) return
    return dispatch(
      requestChecks(
        {
          accountNumber: account.number,
          currency: account.currency,
          batchQuantity: numberOfLots,
          checkType,
          deliveryBranch: branch.name,
          deliveryType: 'B',
        },
        {
          summary: {
            routeName: 'ChecksSummary',
            params: { account, checkType, branch, numberOfLots },
          },
          status: { routeName: 'ChecksStatus' },
        },
      ),
    )
  }

  const delivery = intl.formatMessage({ id: 'checks.request.delivery' })

  return (
    <>
      <DChecksRequestHeader />
      <StepForm initialValues={{}} onSubmit={submit} submitTestID="continue" disableSubmit={!checkType || !branch}>
        <DrawnAccount account={account} />
        <Fields>
          {checkTypes.length > 1 ? (
            <FormGroup label={intl.formatMessage({ id: 'checks.request.type' })}>
              <PillGroup
                data={checkTypes}
                selectedIndex={checkTypes.findIndex(({ type }) => type === checkType)}
                onChange={({ type }) => chooseType(type)}
                renderItem={({ description }, active, onPress) => (
                  <Pill testID={description} label={description} active={active} onPress={onPress} />
                )}
              />
            </FormGroup>
          ) : (
            <TextGroup label={intl.formatMessage({ id: 'checks.request.type' })} value={chosenType?.description} />
          )}
          <FormGroup
            label={intl.formatMessage({ id: 'checks.request.amount' })}
            labelSideContent={
              chosenType?.amount !== undefined && (
                <Text type="caption" color="dark-light-solid">
                  {intl.formatMessage({ id: 'checks.request.amountInfo' }, { amount: chosenType.amount })}
                </Text>
              )
            }
          >
            <ChecksRequestCounter selected={numberOfLots} onPress={setNumberOfLots} />
          </FormGroup>
          {branches.length > 1 ? (
            <FormGroup label={delivery}>
              <Picker
                testID="checksBranch"
                label={delivery}
                data={branches.map(({ code, name }) => ({ value: code, label: name }))}
                value={branchCode}
                onValueChange={chooseBranch}
              >
                <Button.SelectLink testID="selectBranch" style={styles.link}>
                  {branch?.name}
                </Button.SelectLink>
              </Picker>
            </FormGroup>
          ) : (
            <TextGroup label={delivery} value={branch?.name} />
          )}
        </Fields>
      </StepForm>
    </>
  )
}

function DrawnAccount({ account: { name, number, currency } }: { account: CheckAccount }) {
  const intl = useIntl()
  const balance = useBalance(number)
  return (
    <Banner>
      <FormGroup
        label={intl.formatMessage({ id: 'accounts.account' })}
        labelSideContent={<CurrencyBadge label={currency} />}
        last
      >
        <View style={styles.row}>
          <Text type="callout" numberOfLines={2} style={styles.name}>
            {name}
            {maskAccount(number)}
          </Text>
          {balance != null && <Text type="headline">{shortenCurrencyValue(balance, intl)}</Text>}
        </View>
      </FormGroup>
    </Banner>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  name: { flex: 1 },
})
