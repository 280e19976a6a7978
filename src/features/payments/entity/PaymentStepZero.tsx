import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { object, string } from 'yup'
import type { PaymentProduct } from '@/api/records/payments'
import { useIsBarred } from '@/features/access/session/rights'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccounts } from '@/features/accounts/actions'
import { useAccountsLoad } from '@/features/accounts/useAccountsLoad'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import StepForm from '@/ui/form/StepForm'
import EmptyList from '@/ui/lists/EmptyList'
import ListFailure from '@/ui/lists/ListFailure'
import { validationMessages } from '@/utils/validationMessages'
import { entityLists } from '../actions'
import FirstStep from '../FirstStep'
import { paymentKinds } from '../paymentKinds'
import SavedPaymentsButton from '../SavedPaymentsButton'
import { getAskedKinds } from '../selectors'
import { useWayBackToTabs } from '../useWayBackToTabs'
import EntityList from './EntityList'
import { usePaymentChoice } from './usePaymentChoice'

const DIGITS = /^\d+$/

const describe = ({ code, description, secondaryDescription, reference }: PaymentProduct) =>
  [description, secondaryDescription, reference].filter(Boolean).join(' - ') || String(code)

type Props = {
  /** Set by the edition: only accounts in the bank's own currency pay. */
  onlyOfficialCurrency?: boolean
}

/** From which account, to whom and for what: the first step of the services and of both phone kinds. */
export function DPaymentStepZero({ onlyOfficialCurrency }: Themed<Props>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { type, frequentOperation } = useParams<'ServicePaymentsStepZero'>()
  const { route } = paymentKinds[type]
  const isBarredFromList = useIsBarred(entityLists[type].permission)
  const resetNavigation = useWayBackToTabs(route)
  usePreload(`${route}StepOne`, `${route}Summary`, `${route}Status`)

  const saved = frequentOperation && 'paymentType' in frequentOperation ? frequentOperation : undefined
  const choice = usePaymentChoice(type, saved, onlyOfficialCurrency)
  const { account, payees, entity, products, product, requireReference, reference } = choice
  const kinds = useAppSelector(state => getAskedKinds(state, type))
  const { load, empty } = useAccountsLoad(account, () =>
    Promise.all([...kinds.map(kind => dispatch(entityLists[kind].get())), dispatch(getAccounts('current'))]),
  )
  const allowCustomEntity = type === 'service'
  // Until the lists and the products are there, a service might be paid as one that has neither.
  const awaitsList = load.status === 'waiting' || (load.status === 'failed' && choice.hasLostProduct)
  const isUnsettled = !products || (entity.kind === 'service' && !choice.isListed && awaitsList)

  const messages = validationMessages(intl)
  const digits = string().matches(DIGITS, messages.number())
  const schema = object({
    entityId: digits.required(
      messages.required({ key: allowCustomEntity ? 'payments.service.required' : 'payment.entity.required' }),
    ),
    reference: requireReference ? digits.required(messages.required()) : string(),
  })

  function submit() {
    if (!account) return
    const { amount, reusing } = choice
    navigate(`${route}StepOne`, { account, entity, product, reference, amount, reusing, resetNavigation })
  }

  // Stands under what is missing.
  const failure = load.status === 'failed' && (
    <ListFailure load={{ ...load, isBarred: isBarredFromList && payees.length === 0 }} />
  )

  return (
    <FirstStep kind={type} load={load} empty={empty}>
      <StepForm
        initialValues={{ entityId: '', reference: '' }}
        operation={[frequentOperation, entity.key, product?.code, reference]}
        validationSchema={schema}
        onSubmit={submit}
        disableSubmit={!account || isUnsettled}
      >
        <AccountPicker
          accounts={choice.accounts}
          account={account}
          onChange={({ number }) => choice.selectAccount(number)}
        />
        {!account && failure}
        <View style={styles.heading}>
          <Text type="captionsmall" color="dark-light" style={styles.caption}>
            {intl.formatMessage({ id: 'app.to' }).toUpperCase()}
          </Text>
          <SavedPaymentsButton paymentType={type} />
          <IconButton
            testID="search"
            name="search"
            color="primary"
            noBackground
            // Before the list has come, a search would say that there are none. Its categories add to an empty one.
            disabled={payees.length === 0 && !load.hasLoaded}
            onPress={() => navigate('PaymentEntitySearch', { paymentType: type, onSelect: choice.select })}
          />
        </View>
        <EntityList
          entities={payees}
          selectedKey={entity.key}
          onSelection={(payee, selected) => choice.select(selected ? payee : { id: '' })}
        />
        {account && failure}
        {load.status === 'loaded' && payees.length === 0 && <EmptyList messageId="payments.entities.empty" />}
        <Fields>
          <InputField
            name="entityId"
            label={intl.formatMessage({ id: 'payments.service.entity' })}
            note={entity.name}
            error={choice.failure}
            keyboardType="numeric"
            maxLength={5}
            disabled={!allowCustomEntity}
            value={entity.id}
            onValueChange={id => choice.select({ id })}
          />
          {products && product && (
            <LabelledPicker
              testID="product"
              label={intl.formatMessage({ id: 'payments.service.product' })}
              data={products.map(each => ({ label: describe(each), value: each.code }))}
              value={product.code}
              onValueChange={choice.selectProduct}
              style={styles.product}
            />
          )}
          {requireReference && (
            <InputField
              name="reference"
              label={intl.formatMessage({ id: 'payments.service.reference' })}
              keyboardType="number-pad"
              maxLength={15}
              value={reference}
              onValueChange={choice.setReference}
            />
          )}
        </Fields>
      </StepForm>
    </FirstStep>
  )
}
DPaymentStepZero.displayName = 'PaymentStepZero'

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacings.md, paddingRight: spacings.xs },
  caption: { flex: 1 },
  product: { marginTop: spacings.xs },
})

export default inject(DPaymentStepZero)
